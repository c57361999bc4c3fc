import type { Context } from '../context';
import { review } from '../players/review';
import { textsOf } from '../texts';
import { pageMarkup } from './shell';

/** The form of the identity check. It ends on the casino's own site. */
export function verificationPage(id: string, context: Context): string {
  const { title, text, photo, done } = textsOf(context).embedded.verify;
  return pageMarkup({
    title,
    style: `.frame { border: 2px dashed #7b3fe0; border-radius: 18px; height: 210px; display: grid; place-items: center; margin: 20px 0; } .frame.taken { border-style: solid; border-color: #2bb673; } a.button, button { display: block; width: 100%; margin-bottom: 12px; }`,
    body: `<main><h1>${title}</h1><p>${text}</p><div class="frame"><img src="${context.address('/pictures/icon/terms.svg')}" alt="" width="72"></div>
<button class="quiet" onclick="document.querySelector('.frame').className = 'frame taken'">${photo}</button>
<a class="button" id="done" href="${context.page('/verify/done', { id }, 'verify')}">${done}</a></main>`,
  });
}

/** Identity goes into review by itself; accounts and cards are completed by the application. */
export function settleVerification(id: string, context: Context): string {
  const [kind, playerId] = id.split(':');
  const player = context.world.players.find(({ user }) => user.id === Number(playerId));
  if (kind === 'identity' && player) {
    Object.assign(player.user, { kycStatus: 'PROCESSING', kycRejectReason: null });
    review(context, (isAccepted) => {
      player.user.kycStatus = isAccepted ? 'CONFIRMED' : 'REJECTED';
      if (isAccepted) return;
      player.user.kycRejectReason = 'BAD_QUALITY';
      player.refusedChecks += 1;
    });
  }
  return context.address('/');
}
