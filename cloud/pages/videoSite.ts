/*
 * Answers the embed, watch and short addresses of the video site with one and the same player
 * page. The handler reads neither the ID nor the query, so an unknown video plays too.
 */
import { videoSitePaths } from '@/core/config/identifiers';
import { open, page, type Route } from '../routes';

/** Every ID plays the same clip. */
const player = () =>
  page(`<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>Video</title><style>body { background: #000; margin: 0 } video { display: block; height: 100vh; width: 100% }</style></head>
<body><video src="/videos/walk.mp4" poster="/videos/walk.jpg" autoplay controls playsinline></video></body></html>`);

const { main, shortLinks } = videoSitePaths;

/**
 * The short address has the ID right after its prefix, without a word like “embed” between them.
 */
export const routes: Route[] = [`${main}/embed/:id`, `${main}/watch`, `${shortLinks}/:id`].map((path) =>
  open(`GET ${path}`, player),
);
