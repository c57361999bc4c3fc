import type { SupportChat } from './types';

/** The service's screens exist on phones only: the workbench shows that they would open, and with what. */
export const supportChat: SupportChat = {
  start() {},
  open(tag) {
    const dialog = document.createElement('dialog');
    dialog.append(`Support chat, conversations "${tag}". Press to close.`);
    dialog.dataset.testid = 'supportChat';
    dialog.onclick = () => dialog.remove();
    document.body.append(dialog);
    dialog.showModal();
  },
  setPlayer() {},
  resetPlayer() {},
  setPushToken() {},
  takeMessage: async () => false,
};
