/*
 * Shows the row as part of a list, with a selected and expanded row between two plain ones under a
 * header that names the selection, and then the header alone without a value.
 */
import { DividedList } from '@/common/lists';
import { ListItemInfo } from './ListItemInfo';
import { SelectedOntologyHeader } from './SelectedOntologyHeader';

/**
 * Pressing a row does nothing, so the selection stays as the props set it.
 */
const select = () => {};

export default {
  'one of several, explained': (
    <>
      <SelectedOntologyHeader selectedValue="Swimming" />
      <DividedList>
        <ListItemInfo title="Running" isSelected={false} isExpanded={false} onSelect={select} />
        <ListItemInfo
          title="Swimming"
          isSelected
          isExpanded
          infoText="Swimming trains the whole body and spares the joints."
          infoCallToAction="Learn More"
          onInfoPress={select}
          onSelect={select}
        />
        <ListItemInfo title="Cycling" isSelected={false} isExpanded={false} onSelect={select} />
      </DividedList>
    </>
  ),
  'nothing selected': <SelectedOntologyHeader />,
};
