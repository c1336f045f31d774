/*
 * Holds the guided meditations as ready-made tracks: a short starting list, an English one and a
 * Spanish one. The entries are built by one helper, so they share the artist, the artwork and the
 * way their address is put together. The lengths are plain text and aren't read from the
 * recordings, so a replaced recording needs its new length here.
 */
import { CommonImages } from '@/common/images';
import { settings } from '@/core/config';
import type { AudioTrack } from '@/platform/media/playback';

/** `duration` is the listed length, as "m:ss". */
export type PlaylistTrack = AudioTrack & { duration: string };

/**
 * `file` is the name without folder or extension: 'breathing' becomes `breathing.wav` under the
 * configured meditations address.
 */
const track = (id: string, file: string, title: string, duration: string): PlaylistTrack => ({
  id,
  url: `${settings.meditations}/${file}.wav`,
  title,
  artist: 'UCLA',
  artwork: CommonImages.other.notificationPlayer,
  duration,
});

// Both lists have the same first three tracks and can be on screen together, so each track has an id for each list.

export const initialPlaylistData = [
  track('001', 'breathing', 'Breathing Meditation', '5:31'),
  track('002', 'breath-sound-body', 'Breath, Sound, Body Meditation', '12:00'),
  track('003', 'complete-instructions', 'Complete Meditation Instructions', '19:00'),
];

export const englishPlaylistData = [
  track('004', 'breathing', 'Breathing Meditation', '5:31'),
  track('005', 'breath-sound-body', 'Breath, Sound, Body Meditation', '12:00'),
  track('006', 'complete-instructions', 'Complete Meditation Instructions', '19:00'),
  track('007', 'working-with-difficulties', 'Meditation for Working with Difficulties', '6:55'),
  track('008', 'loving-kindness', 'Loving Kindness Meditation', '9:31'),
  track('009', 'body-and-sound', 'Body and Sound Meditation', '3:06'),
  track('010', 'body-scan', 'Body Scan Meditation', '2:44'),
  track('011', 'body-scan-for-sleep', 'Body Scan for Sleep', '13:50'),
];

/**
 * The ids carry on from the English list, '012' after '011', so that no id occurs twice across the
 * three lists.
 */
export const spanishPlaylistData = [
  track('012', 'meditacion-basica', 'Meditación Básica', '4:52'),
  track('013', 'meditacion-comiendo', 'Meditación comiendo', '8:13'),
  track('014', 'meditacion-bondad-amorosa', 'Meditación de bondad amorosa', '9:23'),
  track('015', 'meditacion-completa', 'Meditación completa', '14:26'),
];
