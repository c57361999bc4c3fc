/** What the texts of a casino need to know about it. `money` takes the sandbox's own units. */
export type Say = { brand: string; money: (units: number) => string };

export const en = ({ brand, money }: Say) => ({
  navigation: {
    home: 'Home',
    casino: 'Casino',
    live: 'Live casino',
    sport: 'Sport',
    exchange: 'Exchange',
    promo: 'Promo',
    menu: 'Menu',
    help: 'Help centre',
    helpNote: 'Answers in a minute',
    vip: 'VIP club',
    vipNote: 'Your own manager and faster payouts',
    tournaments: 'Tournaments',
    terms: 'Rules and terms',
    play: 'Play',
    more: 'Good to know',
    support: 'Chat with us',
  },
  categories: {
    popular: 'Popular',
    new: 'New games',
    slots: 'Slots',
    live: 'Live casino',
    jackpots: 'Jackpots',
    instant: 'Instant wins',
    table: 'Table games',
    cards: 'Card games',
    fruits: 'Fruits and classics',
    adventures: 'Adventures',
    legends: 'Myths and legends',
    sweets: 'Sweets and candies',
    fishing: 'Fishing',
    numbers: 'Bingo and keno',
  },
  tags: { new: 'NEW', hot: 'HOT', jackpot: 'JACKPOT', only: `ONLY AT ${brand.toUpperCase()}` },
  quickActions: {
    welcome: 'Welcome gift',
    live: 'Live tables',
    jackpots: 'Jackpots',
    instant: 'Instant wins',
    cashback: 'Cashback',
    vip: 'VIP club',
    sport: 'Top matches',
  },
  banners: {
    welcome: {
      title: `${money(500)} to begin with`,
      text: 'We double your first deposit and add 100 free spins',
      button: 'Take it',
    },
    jackpot: {
      title: 'The jackpot is overdue',
      text: `${money(48_000)} and growing`,
      button: 'Try your luck',
    },
    cashback: {
      title: '10% back every Monday',
      text: 'Lost a little? A part of it comes home',
      button: 'Details',
    },
    live: {
      title: 'Real tables, real people',
      text: 'Roulette and cards, day and night',
      button: 'Take a seat',
    },
    sport: { title: 'The big match is on', text: 'Bet while the ball is rolling', button: 'See the odds' },
    fresh: {
      title: 'Twelve new games',
      text: 'Every Friday there is something to discover',
      button: 'Play first',
    },
    wheel: {
      title: 'Free spins every day',
      text: 'The wheel never lands on nothing twice',
      button: 'Spin now',
    },
    vip: { title: 'The club has a seat for you', text: 'Faster payouts, finer gifts', button: 'Look inside' },
  },
  bonuses: {
    welcome: {
      name: 'Welcome gift',
      short: `100% up to ${money(500)}\nand 100 free spins`,
      full: `<p>Make your first deposit of at least ${money(10)} and play with twice as much.</p><ul><li>100% up to ${money(500)}</li><li>100 free spins on a game of your choice</li></ul>`,
    },
    reload: {
      name: 'Friday top-up',
      short: `50% up to ${money(200)} for the weekend`,
      full: `<p>Every Friday your deposit grows by half, up to ${money(200)}.</p>`,
    },
    spins: {
      name: '50 free spins',
      short: 'For Lantern Carp, on the house',
      full: '<p>Fifty spins are waiting for you. What you win with them is yours after wagering.</p>',
    },
    cashback: {
      name: 'Monday cashback',
      short: '10% of last week’s losses come back',
      full: '<p>On Monday morning we return a tenth of what last week cost you.</p>',
    },
    gift: {
      name: 'A gift for you',
      short: `${money(20)} from your manager`,
      full: '<p>Thank you for being with us. Enjoy it on any game.</p>',
    },
    high: {
      name: 'High flyer',
      short: `125% up to ${money(1500)} for deposits from ${money(200)}`,
      full: `<p>For those who like it big: 125% up to ${money(1500)}.</p>`,
    },
    birthday: {
      name: 'Birthday surprise',
      short: 'Tell us your birthday and see what happens',
      full: '<p>Fill in your profile: on your birthday a gift is waiting in your account.</p>',
    },
    rules: `<p>The bonus must be wagered 30 times within 7 days. The highest bet while wagering is ${money(5)}. One bonus for each player, household and device.</p>`,
    pending: '<p>Make a deposit now, and the bonus is yours at once.</p>',
    claim: 'Get bonus',
    details: 'Details',
    continue: 'Continue',
    signUp: 'Join and get it',
    labels: { popular: 'Popular', limited: 'For a short time', personal: 'Only for you' },
  },
  wheel: {
    name: 'Wheel of Fortune',
    invitation: 'Three free spins every day',
    bands: ['Bronze', 'Silver', 'Gold'],
    spin: 'Spin',
    spinning: 'Good luck!',
    collect: 'Collect',
    again: 'On to the games',
    win: 'You have won',
    noPrize: 'So close!',
    condition: (units: number) => `For deposits from ${money(units)} this week`,
    rules: '<p>Three spins a day. Prizes arrive in your account within a minute and stay for 24 hours.</p>',
    spins: (count: number) => `${count} free spins`,
    spinsOnGame: (count: number) => `${count} free spins on Book of Golden Sands`,
    prize: '<p>Your prize from the wheel. What you win with it is yours after wagering.</p>',
    nothing: 'Next time',
  },
  ticker: `Welcome to ${brand}! Tonight at 9 pm: tournament with a prize pool of ${money(10_000)}. New games every Friday.`,
  footer: {
    introduction: `${brand} is a place for adults who play for fun. Set yourself a limit, take breaks, and never play with money that you need.`,
    support: 'Questions? Our support answers day and night',
    copyright: `© 2026 ${brand}. All rights reserved. 18+`,
  },
  popUps: {
    registration: {
      title: 'Leaving so soon?',
      text: `Your welcome gift of up to ${money(500)} is still here`,
      button: 'Finish registration',
    },
    deposit: { title: 'One step to go', text: 'Your deposit doubles today', button: 'Back to the deposit' },
    verification: { text: 'Confirm your identity to withdraw without limits', button: 'Confirm now' },
  },
  registration: {
    title: 'Your welcome gift',
    subtitle: `100% up to ${money(500)}`,
    text: 'and 100 free spins on your first deposit',
    terms: 'I am over 18 and accept the <a href="/page/terms">rules and terms</a>',
    news: 'Tell me about gifts and new games',
  },
  selfExclusion: {
    terms:
      'During self-exclusion you cannot sign in, deposit or play. It cannot be ended early. Open bets are settled, and your balance is paid out on request.',
    consent: 'I have read this and want to exclude myself',
  },
  help: {
    title: 'Help centre',
    sections: [
      {
        route: '/account',
        title: 'Account',
        items: [
          [
            'How do I join?',
            '<p>Press “Sign up”, enter your contact and choose a password. It takes less than a minute.</p>',
          ],
          [
            'I forgot my password',
            '<p>Press “Forgot password?” on the sign-in screen. We send you a code, and you choose a new password.</p>',
          ],
          ['May I have two accounts?', '<p>No. One account for each person: a second one is closed.</p>'],
        ],
      },
      {
        route: '/payments',
        title: 'Deposits and withdrawals',
        items: [
          [
            'When does my deposit arrive?',
            '<p>Usually at once. A bank transfer can take up to one working day.</p>',
          ],
          [
            'When do I get my winnings?',
            '<p>We check a request within an hour. After that your bank needs up to three days.</p>',
          ],
          [
            'Why was my withdrawal refused?',
            '<p>Most often the account belongs to somebody else, or a bonus is still being wagered.</p>',
          ],
        ],
      },
      {
        route: '/verification',
        title: 'Verification',
        items: [
          [
            'Which documents do you need?',
            '<ul><li>An identity card or passport</li><li>A bill with your address, not older than three months</li></ul>',
          ],
          ['How long does it take?', '<p>Ten minutes by day, a few hours at night.</p>'],
        ],
      },
      {
        route: '/bonuses',
        title: 'Bonuses',
        items: [
          [
            'What is wagering?',
            '<p>Bonus money must be played a number of times before you can withdraw it. The bar on the bonus shows how far you are.</p>',
          ],
          ['Can I give a bonus back?', '<p>Yes, at any time: open it under “Promo” and press “Cancel”.</p>'],
        ],
      },
    ],
  },
  payments: {
    depositNote: 'Please use an account in your own name.',
    withdrawalNote: 'Requests are checked within an hour.',
    terms: 'I have read the <a href="/page/terms">payment terms</a>',
    tag: 'Fastest',
    card: 'Bank card',
    bank: 'Bank transfer',
    instant: 'Instant transfer',
    mobile: 'Mobile money',
    crypto: 'Crypto wallet',
    byHand: 'Transfer by hand',
    guide:
      '<h3>Three steps</h3><ol><li>Choose an amount and press “Deposit”.</li><li>Confirm the payment in the window that opens.</li><li>Come back: the money is there.</li></ol>',
  },
  faq: {
    title: 'Often asked',
    button: 'All answers',
    questions: [
      [
        'Is it safe to play here?',
        '<p>Yes. Payments are encrypted, games are checked by independent laboratories.</p>',
      ],
      [
        'How do I get the welcome gift?',
        `<p>Join, deposit at least ${money(10)}, and it is added by itself.</p>`,
      ],
      ['Can I play for free first?', '<p>Most games have a demo: tap the picture and choose “Demo”.</p>'],
    ],
  },
  cards: {
    title: 'This week',
    week: { title: 'Race of the week', text: `<p>Prize pool <b>${money(25_000)}</b></p>`, label: 'Live' },
    friend: { title: 'Bring a friend', text: `<p>${money(25)} for both of you</p>`, label: 'New' },
    app: { title: 'Payouts in an hour', text: '<p>Nine of ten are even faster</p>', label: 'Promise' },
    guide: 'Good to know',
    start: {
      title: 'Your first evening',
      text: `<ul class="list-check"><li aria-checked="true">Open an account</li><li>Deposit from ${money(5)}</li><li>Claim your gift within 7 days</li></ul>`,
      label: '',
    },
    limits: {
      title: 'Play by your own rules',
      text: '<p>Set a limit for a day, a week or a month. A lower one counts <b>at once</b>, a higher one after 24 hours, so that nobody raises it in the heat of a game. Breaks from a day to six months are one press away.</p>',
      label: '',
    },
  },
  pages: {
    terms: [
      'Rules and terms',
      '<h1>Rules and terms</h1><p>You must be 18 or older. Play only from where you live, with your own money and one account.</p><h2>Payments</h2><p>We pay out to the account that you deposited from.</p>',
    ],
    vip: [
      'VIP club',
      '<h1>A seat is waiting</h1><p>Members have a manager of their own, higher limits and payouts within the hour.</p><p><a href="/deposit">Make a deposit</a> and collect your first points.</p>',
    ],
    tournaments: [
      'Tournaments',
      `<h1>Race of the week</h1><p>Every win counts. The best hundred players share ${money(25_000)}.</p><p><a href="/casino">To the games</a></p>`,
    ],
  } as Record<'terms' | 'vip' | 'tournaments', [string, string]>,
  embedded: {
    balance: 'Balance',
    demo: 'Play money',
    bet: 'Bet',
    win: 'Win',
    spin: 'Spin',
    lobby: 'Lobby',
    deposit: 'Deposit',
    signIn: 'Log in',
    signUp: 'Sign up',
    noMoney: 'Not enough money for this bet',
    pay: { title: 'Confirm your payment', yes: 'Confirm', no: 'Decline', back: 'Back to my profile' },
    verify: {
      title: 'Identity check',
      text: 'Place your document on a table and take a photo. Everything must be readable.',
      photo: 'Take a photo',
      done: 'Finish',
      refusal: 'The photo is blurred. Please take it again in good light.',
    },
    chat: {
      title: 'Support',
      hello: 'Hello! How can we help you?',
      answer: 'Thank you, a colleague is looking into it.',
      write: 'Write a message',
    },
    sport: {
      live: 'Live',
      slip: 'Your bets appear here',
      signIn: 'Sign in to bet',
      bets: 'My bets',
      draw: 'Draw',
      sports: {
        Football: 'Football',
        Cricket: 'Cricket',
        Tennis: 'Tennis',
        Basketball: 'Basketball',
        'Ice Hockey': 'Ice hockey',
      },
    },
    site: 'You are back. The application goes on from here.',
  },
  winners: { title: 'Winners right now', now: 'Just won', odds: 'Best odds', top: 'Top wins' },
});

export type Texts = ReturnType<typeof en>;
