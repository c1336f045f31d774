// biome-ignore-all format: made by "node tools/i18n.mjs extract", do not edit
import type { CompiledMessages } from '../tables';

export const messages: CompiledMessages = {

};
