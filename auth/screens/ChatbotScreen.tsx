import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import type { ChatbotParams } from '../routes';
import { ChatbotWebView } from '../support/ChatbotWebView';

export default function ChatbotScreen({ route }: ScreenProps<ChatbotParams>) {
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      {route.params?.source && <ChatbotWebView source={route.params.source} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
