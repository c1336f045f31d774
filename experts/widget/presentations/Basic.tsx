/*
 * Renders the widget as one large button, whose title and action both follow from the props; it is
 * disabled during the initial loading.
 */
import { useTranslation } from '../text';
import { Button } from '../theme';
import { getWidgetButtonText, type PresentationProps, pressActionOf } from './presentationProps';

export function Basic(props: PresentationProps) {
  const { t } = useTranslation();
  return (
    <Button
      size="large"
      multiLine
      disabled={props.loadingInitialData}
      title={getWidgetButtonText({ ...props, t })}
      onPress={pressActionOf(props)}
    />
  );
}
