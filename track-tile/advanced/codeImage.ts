import type { ImageSourcePropType } from 'react-native';
import { isCodeEqual } from '../model/fhirResources';
import type { OntologyCoding } from '../model/ontology';
import type { Coding } from '../model/types';

/** The host's drawing for the name of a kind. */
export type KindIcons = (display: string) => ImageSourcePropType | undefined;

/** The address of a photograph, or a picture of the host. */
export type KindImage = string | ImageSourcePropType | undefined;

export function imageForCode(code: Coding | undefined, nodes: OntologyCoding[], icons?: KindIcons): KindImage {
  const known = nodes.find((node) => isCodeEqual(node, code));
  return known?.educationContent?.thumbnail ?? icons?.(code?.display ?? '');
}
