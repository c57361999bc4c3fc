import { sportEvents } from '../casino/sports';
import type { Context } from '../context';
import { textsOf } from '../texts';
import { pageMarkup } from './shell';

const STYLE = `
table { width: 100%; border-collapse: collapse; }
td { padding: 12px 8px; border-bottom: 1px solid #33274f; }
.back, .lay { width: 62px; text-align: center; font-weight: 700; color: #12061f; background: #8fd0ff; }
.lay { background: #ffb3c8; }
#deposit { width: 100%; margin-top: 18px; }`;

export const exchangePage = (context: Context) =>
  pageMarkup({
    title: 'Exchange',
    style: STYLE,
    body: `<main><table><tbody></tbody></table><button id="deposit">${textsOf(context).embedded.deposit}</button></main>`,
    script: 'exchange',
    data: { events: sportEvents().slice(0, 12), depositUrl: context.address('/deposit') },
  });
