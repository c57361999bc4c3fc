/* A chat window for any page, with the functions that the page's own script looks for. */
(() => {
  const labels = /* LABELS */ {};
  const listeners = {};
  const emit = (event) => {
    for (const listener of listeners[event] ?? []) listener();
  };
  let frame;

  const say = (text, mine) => {
    const line = Object.assign(document.createElement('p'), { textContent: text });
    line.style.cssText = `max-width:80%;padding:10px 14px;border-radius:14px;margin:0 0 8px ${mine ? 'auto' : '0'};background:${mine ? '#7b3fe0' : '#33274f'};width:fit-content`;
    frame.querySelector('div').append(line);
  };

  window.fcWidget = {
    isOpen: () => !!frame,
    on(event, listener) {
      listeners[event] = [...(listeners[event] ?? []), listener];
    },
    open() {
      if (frame) return;
      frame = document.createElement('section');
      frame.style.cssText =
        'position:fixed;inset:0;display:flex;flex-direction:column;background:#17102b;color:#f1edff;font:15px system-ui';
      frame.innerHTML =
        '<header style="display:flex;justify-content:space-between;padding:14px 18px;background:#0f0a1f"><b></b><button>✕</button></header><div style="flex:1;overflow:auto;padding:18px"></div><form style="display:flex;padding:12px"><input style="flex:1;font:inherit;padding:12px;border-radius:12px;border:0;background:#33274f;color:#fff"></form>';
      frame.querySelector('b').textContent = labels.title;
      frame.querySelector('button').style.cssText = 'background:none;border:0;color:inherit;font:inherit';
      frame.querySelector('button').onclick = () => window.fcWidget.close();
      frame.querySelector('input').placeholder = labels.write;
      frame.querySelector('form').onsubmit = (event) => {
        event.preventDefault();
        const input = frame.querySelector('input');
        if (!input.value.trim()) return;
        say(input.value, true);
        input.value = '';
        setTimeout(() => frame && say(labels.answer), 900);
      };
      document.body.append(frame);
      say(labels.hello);
      frame
        .querySelector('div')
        .insertAdjacentHTML(
          'beforeend',
          '<a href="tel:+442071838750" style="color:#b79cff">☎ +44 20 7183 8750</a>',
        );
      emit('widget:opened');
    },
    close() {
      frame?.remove();
      frame = undefined;
      emit('widget:closed');
    },
  };
})();
