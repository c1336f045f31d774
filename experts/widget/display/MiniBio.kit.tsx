/*
 * Sample bios: one with everything, one offline with the placeholder and grey icons, and one whose
 * underlined review count looks pressable.
 */
import { sampleExpert } from '../presentations/sampleWidget';
import { MiniBio } from './MiniBio';

const offline = { ...sampleExpert, online: false, image: null };

export default {
  complete: <MiniBio expertiseSourceData={sampleExpert} showConversationTypes />,
  'offline, without a picture': <MiniBio expertiseSourceData={offline} showConversationTypes />,
  'with a button for the reviews': <MiniBio expertiseSourceData={sampleExpert} size={50} clickableRating hideBio />,
};
