/*
 * Shows header buttons made from a type, in both states, and ones with their own title, image or
 * icon name, including a name without a glyph.
 */
import { CustomIconName } from '@/common/icons';
import { CommonImages } from '@/common/images';
import { HeaderButtons, Item } from './headerButtons';

/**
 * The order matters: the first seven are shown enabled and those from 'close' on disabled, so
 * 'close' and 'compose' appear in both groups.
 */
const types = ['cancel', 'edit', 'save', 'settings', 'message', 'close', 'compose', 'add', 'share'] as const;

export default {
  typed: (
    <HeaderButtons>
      {types.slice(0, 7).map((type) => (
        <Item key={type} type={type} />
      ))}
    </HeaderButtons>
  ),
  'typed, disabled': (
    <HeaderButtons>
      {types.slice(5).map((type) => (
        <Item key={type} type={type} disabled />
      ))}
    </HeaderButtons>
  ),
  'of their own': (
    <HeaderButtons>
      <Item title="Skip" />
      <Item title="Camera" icon={CommonImages.buttons.camera} />
      <Item title="More" iconName={CustomIconName.add_circle_outline} />
      <Item title="No such glyph" iconName="unknown" />
    </HeaderButtons>
  ),
};
