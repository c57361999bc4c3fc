import { expect, type Page } from '@playwright/test';
import { SANDBOX_PORT, type World } from '../tools/lib/workbench';

/** What a player does on his phone. Each step can start on any screen and waits for its visible result. */
export function playerOn(page: Page, world: World) {
  /** An element of the visible screen: hidden tabs and screens have elements with the same ids. */
  const part = (id: string) => page.locator(`[data-testid="${id}"]:not([aria-hidden="true"] *)`).last();
  const press = (id: string) => part(id).click();
  const fill = (id: string, text: string) => part(id).fill(text);
  const choose = async (field: string, option: string) => {
    await press(field);
    await press(`${field}.modal.item.${option}`);
  };
  /** An embedded page of a provider. */
  const pageOf = (site: 'pay' | 'verify' | 'games') => page.frameLocator(`iframe[src*="//${site}."]`);
  const openAccount = async (row: string) => {
    await press('header.profile.button');
    await press(`profile.navigation.${row}`);
  };
  const asksForWithdrawal = async () => {
    await openAccount('withdrawal');
    await press('withdrawals.request.button');
  };
  const sandbox = (path: string, query = {}) =>
    fetch(`http://localhost:${SANDBOX_PORT}/${path}?${new URLSearchParams({ ...world, ...query })}`, {
      redirect: 'manual',
    });

  return {
    part,
    press,
    fill,
    choose,
    asksForWithdrawal,
    opensLink: (link: string) => page.goto(`/${link}`),

    async signsUp(contact: string, password: string) {
      await fill('auth.register.contact.input', contact);
      await fill('auth.register.password.input', password);
      await press('auth.register.agreement.terms.checkbox');
      await press('auth.register.signUp.button');
    },
    async entersCode(step: string) {
      await fill(`${step}.code.input.0`, '1234');
      await press(`${step}.confirm.button`);
    },

    paysOnPage: () => pageOf('pay').locator('#yes').click(),
    /** The payment service asks him for his PIN, outside of the application. */
    async paysOnPhone() {
      let id: string | undefined;
      await expect(async () => {
        [{ id }] = await (await sandbox('ledger')).json();
      }).toPass();
      await sandbox('pay/done', { id });
    },

    /** Plays one round and returns its bet and win. */
    async plays(game: string): Promise<{ bet: number; win: number }> {
      await press(`game-card.${game}`);
      const choice = part('game-card.play');
      // In some countries a game can be tried without money.
      await expect(choice.or(part('playScreen'))).toBeVisible();
      if (await choice.isVisible()) await choice.click();
      const answer = page.waitForResponse((response) => response.url().includes('/round?'));
      await pageOf('games').locator('#spin').click();
      const round = await answer;
      const { win } = await round.json();
      const menu = part('playScreen.overlay.fab');
      if (await menu.isVisible()) {
        await menu.click();
        await press('quickAction.home');
      } else await press('game.header.backButton');
      return { bet: round.request().postDataJSON().bet, win };
    },

    async takesGift() {
      await press('navigation.tabbar.promo');
      await part('promoCard.USER.9002').getByTestId('promoCard.details').click();
      await press('promoModal.apply');
      await expect(part('promoModal.open')).toBeVisible();
      await press('promoModal.close');
    },

    async sendsDocuments() {
      await asksForWithdrawal();
      await press('passingVerification.button');
      await pageOf('verify').locator('#done').click();
      await expect(part('kyc.status')).toBeVisible();
    },

    /** Returns the prize. Its button leads to the bonuses. */
    async spinsWheel(): Promise<string> {
      await press('navigation.tabbar.menu');
      await press('menu-wheel-item');
      await press('wheel-spin-button');
      const prize = await part('wheel-result-prize').innerText();
      await press('wheel-result-button');
      return prize;
    },

    async withdraws(amount: number) {
      await fill('withdrawal.amount', String(amount));
      await press('withdrawal.submit');
    },

    /** The amounts in a history, newest first. */
    async looksUp(history: 'transactionHistory' | 'casinoBets') {
      await openAccount(history);
      const amounts = history === 'casinoBets' ? '.bet.value' : '.amount.value';
      return page.locator(
        `[data-testid*=".list.item."][data-testid$="${amounts}"]:not([aria-hidden="true"] *)`,
      );
    },

    async changesPassword(password: string, next: string) {
      await openAccount('personalArea');
      await press('personalArea.switch.option.Password');
      await fill('personalArea.password.current.input', password);
      await fill('personalArea.password.new.input', next);
      await fill('personalArea.password.repeat.input', next);
      await press('personalArea.password.submit.button');
      await press('personalArea.password.success.done.button');
    },

    async excludesHimself(password: string) {
      const form = 'responsibleGaming.selfExclusion';
      await openAccount('responsibleGambling');
      await press('responsibleGaming.tabs.option.selfExclusion');
      await choose(`${form}.period`, 'days30');
      await choose(`${form}.reason`, 'other');
      await fill(`${form}.password`, password);
      await press(`${form}.consent`);
      await press(`${form}.submit`);
      await press('responsibleGaming.confirmation.yes');
    },
  };
}

export type Player = ReturnType<typeof playerOn>;
