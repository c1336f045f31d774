/*
 * Renders the screen that resumes a chat and checks both outcomes of loading the widget's
 * configuration: a page with the conversation in it, or an error dialog and no page. The REST call
 * is mocked once per test, so no request leaves the test.
 */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import type { AxiosResponse } from 'axios';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type ChatbotWidgetConfig, restApiClient } from '@/core/rest';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import ChatbotResumeConversation from './ChatbotResumeConversation';

const fetchConfig = jest.spyOn(restApiClient, 'getChatbotWidgetConfig');
/**
 * Supplies the insets and theme that a navigator would normally provide.
 */
const Screen = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <ThemeProvider value={DefaultTheme}>{children}</ThemeProvider>
  </SafeAreaInsetsContext>
);
/**
 * The navigation object is empty, so calling a method on it would throw.
 */
const open = () =>
  render(
    <ChatbotResumeConversation
      navigation={{} as never}
      route={{ key: 'chat', name: 'resume', params: { appWidgetId: 'login-support', conversationId: 'talk-7' } }}
    />,
    { wrapper: Screen },
  );

test('an earlier conversation is resumed', async () => {
  const data = { widgetLoaderURL: 'https://chat.example/widget.js', widgetOptions: {} };
  fetchConfig.mockResolvedValueOnce({ data } as AxiosResponse<ChatbotWidgetConfig>);
  open();
  const page = await screen.findByTestId<HTMLIFrameElement>('chatbot-web-view');
  expect(page.srcdoc).toContain('"resumeConversationId":"talk-7"');
  // Without this permission the browser gives the frame an opaque origin, which keeps the widget's
  // scripts away from the app's storage and document.
  expect(page.getAttribute('sandbox')).not.toContain('allow-same-origin');
  expect(fetchConfig).toHaveBeenCalledWith('qd', 'login-support', false);
});

test('a conversation that cannot be opened shows an error', async () => {
  fetchConfig.mockRejectedValueOnce(new Error('offline'));
  open();
  // Compares the whole list, so a second dialog would fail the test too.
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Error loading the chat session']));
  expect(screen.queryByTestId('chatbot-web-view')).toBeNull();
  // The loading indicator must go away after a failure as well, or the screen would seem to be
  // still working.
  expect(screen.queryByTestId('chatbot-resume-conversation-loading')).toBeNull();
});
