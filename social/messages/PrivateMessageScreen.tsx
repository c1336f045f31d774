import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { getNavBarHeight } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import type { PrivateMessageParams } from '../routes';
import { PrivateMessageWithDisable } from './PrivateMessageWithDisable';
import { useUserSharedUiQuery } from './privateMessages.generated';

export default function PrivateMessageScreen({ navigation, route }: ScreenProps<PrivateMessageParams>) {
  const userId = route.params?.userId ?? '';
  const isFocused = useIsFocused();
  const title = useUserSharedUiQuery({ variables: { userId } }).data?.user?.profile?.displayName ?? '';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <PrivateMessageWithDisable
      key={userId}
      {...route.params}
      {...{ userId, isFocused }}
      headerHeight={getNavBarHeight()}
    />
  );
}
