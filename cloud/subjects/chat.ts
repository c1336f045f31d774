/*
 * Serves a small chat widget and the configuration that tells the app where to load it. The script
 * defines `loadTollis` and then dispatches `tollisWidgetLoaded`, so the page must wait for that
 * event before it calls the function with the `widgetSettings`. That call fills the page's
 * container and defines `unloadTollis`, which ends the conversation. Nothing that the user writes
 * is sent to the server by the script; it goes to the page's `onTollisUserAction`.
 */
import { fontFamily } from '../pages/layout';
import { type Call, open, Reply, type Route, signedIn } from '../routes';
import { currentDirection, t } from '../texts';

/**
 * The greeting reaches the widget through the page. It is shown unless a conversation is resumed,
 * which starts with `welcome` instead.
 */
const config = ({ cloud }: Call) => ({
  widgetLoaderURL: `${cloud.origin}/cdn/chat/widget.js`,
  widgetOptions: {
    widgetSettings: { greeting: t('Hello! How can we help?') },
    conversationMetadata: { source: 'app' },
  },
});

/**
 * A function, so that `t` runs while the script is requested and not once at import. `reply`
 * follows a message after 600 ms, but not if the page's handler has unloaded the widget, because
 * the form is then no longer connected.
 */
const texts = () => ({
  write: t('Write a message'),
  message: t('Message'),
  send: t('Send'),
  reply: t('Thank you. Somebody from our team will write to you by e-mail.'),
  welcome: t('Welcome back!'),
  end: t('This conversation has ended.'),
});

/** A minimal chat widget that gives the same reply to every message. */
const widget = () => `
const texts = ${JSON.stringify(texts())};
window.loadTollis = ({ widgetSettings, resumeConversationId }) => {
  const container = document.getElementById('tollis-widget-container');
  container.dir = '${currentDirection()}';
  const style = document.createElement('style');
  style.textContent = '@import "/fonts.css";#tollis-widget-container{display:flex;flex-direction:column;font:16px/1.4 ${fontFamily};color:#262c32;background:#f1f8fb}' +
    '#chat{flex:1;overflow:auto;padding:16px;display:flex;flex-direction:column;gap:8px}#chat p{margin:0;padding:10px 14px;border-radius:16px;max-width:80%;background:#fff;overflow-wrap:anywhere}' +
    '#chat p.own{align-self:flex-end;background:#1c4b80;color:#fff}#chat-form{display:flex;gap:8px;padding:12px;background:#fff}' +
    '#chat-form input{flex:1;min-width:0;font:inherit;padding:10px 14px;border:1px solid #959ab4;border-radius:999px}#chat-form button{min-width:72px;padding:0 16px;min-height:44px;border:0;border-radius:999px;background:#1c4b80;color:#fff;font:inherit}';
  const chat = Object.assign(document.createElement('div'), { id: 'chat' });
  chat.setAttribute('role', 'log');
  const form = Object.assign(document.createElement('form'), { id: 'chat-form' });
  const input = Object.assign(document.createElement('input'), { placeholder: texts.write, ariaLabel: texts.message });
  form.append(input, Object.assign(document.createElement('button'), { textContent: texts.send }));
  const say = (textContent, className = '') => {
    chat.append(Object.assign(document.createElement('p'), { textContent, className }));
    chat.scrollTop = chat.scrollHeight;
  };
  form.onsubmit = (event) => {
    event.preventDefault();
    const utterance = input.value;
    if (!utterance.trim()) return;
    say(utterance, 'own');
    input.value = '';
    window.onTollisUserAction?.({ utterance });
    if (form.isConnected) setTimeout(() => say(texts.reply), 600);
  };
  container.append(style, chat, form);
  say(resumeConversationId ? texts.welcome : widgetSettings.greeting);
  window.unloadTollis = () => {
    form.remove();
    chat.replaceChildren();
    say(texts.end);
  };
};
window.dispatchEvent(new Event('tollisWidgetLoaded'));`;

/**
 * Both configuration routes give the same answer, with or without a signed-in user. The script is
 * built anew for each request, and its charset keeps translated letters intact.
 */
export const routes: Route[] = [
  open('GET /v1/chatbot-hosting/apps/:app/widgets/:widget/config', config),
  signedIn('GET /v1/chatbot-hosting/authenticated/apps/:app/widgets/:widget/config', config),
  open('GET /cdn/chat/widget.js', () => new Reply(200, widget(), { 'Content-Type': 'text/javascript; charset=utf-8' })),
];
