import type { ImageSourcePropType } from 'react-native';
import { isCodeEqual } from '../model/fhirResources';
import type { OntologyCoding } from '../model/ontology';
import type { Coding } from '../model/types';

/** Returns the host's image for a kind. Its name depends on the user's language, and its code doesn't. */
export type KindIcons = (kind: Coding) => ImageSourcePropType | undefined;

export function imageForCode(code: Coding | undefined, nodes: OntologyCoding[], icons?: KindIcons) {
  const photo = nodes.find((node) => isCodeEqual(node, code))?.educationContent?.thumbnail;
  return photo ? { uri: photo } : icons?.(code ?? {});
}
