import { AppConfig } from '@/shared/config';
import type { SupportChat } from './types';

let closeOpenChat = () => {};

/** The service's screens exist on phones only, so development opens the sandbox's chat instead. */
function openChat(tag: string): void {
  const frame = document.createElement('iframe');
  // The endpoint's query selects the casino and its language.
  const script = new URL(AppConfig.APOLLO_URL);
  script.pathname = '/support/widget.js';
  frame.title = tag;
  frame.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:1';
  frame.srcdoc = `<!doctype html><meta name="viewport" content="width=device-width"><body>
    <script src="${script}"></script>
    <script>fcWidget.on('widget:closed', () => parent.postMessage('chat:closed', '*')); fcWidget.open();</script>`;
  const listen = ({ source, data }: MessageEvent) => {
    if (source === frame.contentWindow && data === 'chat:closed') closeOpenChat();
  };
  closeOpenChat = () => {
    removeEventListener('message', listen);
    frame.remove();
  };
  addEventListener('message', listen);
  document.body.append(frame);
}

export const supportChat: SupportChat = {
  start() {},
  open(tag) {
    openChat(tag);
    return true;
  },
  setPlayer() {},
  resetPlayer: () => closeOpenChat(),
  setPushToken() {},
  takeMessage: async () => false,
};
