import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import type { AxiosResponse } from 'axios';
import { type ChatbotWidgetConfig, restApiClient } from '@/core/rest';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import ChatbotResumeConversation from './ChatbotResumeConversation';

const fetchConfig = jest.spyOn(restApiClient, 'getChatbotWidgetConfig');
const open = () =>
  render(
    <ChatbotResumeConversation
      navigation={{} as never}
      route={{ key: 'chat', name: 'resume', params: { appWidgetId: 'login-support', conversationId: 'talk-7' } }}
    />,
    { wrapper: ({ children }) => <ThemeProvider value={DefaultTheme}>{children}</ThemeProvider> },
  );

test('an earlier conversation is resumed', async () => {
  const data = { widgetLoaderURL: 'https://chat.example/widget.js', widgetOptions: {} };
  fetchConfig.mockResolvedValueOnce({ data } as AxiosResponse<ChatbotWidgetConfig>);
  open();
  const page = await screen.findByTestId<HTMLIFrameElement>('chatbot-web-view');
  expect(page.srcdoc).toContain('"resumeConversationId":"talk-7"');
  expect(page.getAttribute('sandbox')).not.toContain('allow-same-origin');
  expect(fetchConfig).toHaveBeenCalledWith('qd', 'login-support', false);
});

test('a conversation that cannot be opened shows an error', async () => {
  fetchConfig.mockRejectedValueOnce(new Error('offline'));
  open();
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Error loading the chat session']));
  expect(screen.queryByTestId('chatbot-web-view')).toBeNull();
  expect(screen.queryByTestId('chatbot-resume-conversation-loading')).toBeNull();
});
