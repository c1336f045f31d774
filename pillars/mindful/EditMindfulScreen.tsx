/*
 * Edits a mindful entry by giving the shared minutes editor the mindful pillar and a picker for
 * its types. The editor holds the type that will be saved; the picker holds only whether the user
 * has taken the choice back.
 */
import { memo, useState } from 'react';
import type { ScreenProps } from '@/common/navigation';
import { MindfulPillarTheme, withThemeProvider } from '@/common/theme';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { EditMinutesScreen, type TypeSelectionProps } from '../minutes/EditMinutesScreen';
import { TypeList } from '../minutes/TypeList';
import type { EditMinutesParams } from '../routes';
import { SelectedOntologyHeader } from '../sections/SelectedOntologyHeader';
import { mindfulPillar } from './mindfulPillar';

const MindfulTypes = memo(function MindfulTypes({ types, original, selected, onSelect }: TypeSelectionProps) {
  // Deselecting hands `original` to the editor, so `selected` alone can't tell a restored type
  // from a chosen one. While this is true, no row is marked as selected, though the header still
  // shows the type that will be saved.
  const [isDeselected, setIsDeselected] = useState(false);
  const select = (type: typeof selected, isNone: boolean) => {
    onSelect(type);
    setIsDeselected(isNone);
  };
  return (
    <>
      <SelectedOntologyHeader selectedValue={getInternationalizedTitleByType(selected?.display)} />
      <TypeList
        testID="search-results-list"
        types={types}
        selectedCode={isDeselected ? undefined : selected?.code}
        onSelect={({ code, display }) => select({ code, display }, false)}
        // Without a choice, the entry keeps its type.
        onDeselect={() => select(original, true)}
      />
    </>
  );
});

const EditMindfulScreen = (props: ScreenProps<EditMinutesParams>) => (
  <EditMinutesScreen {...props} minutesPillar={mindfulPillar} TypeSelection={MindfulTypes} />
);

export default withThemeProvider(MindfulPillarTheme)(EditMindfulScreen);
