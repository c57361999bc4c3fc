import type { Say, Texts } from './en';

export const pl = ({ brand, money }: Say): Texts => ({
  navigation: {
    home: 'Główna',
    casino: 'Kasyno',
    live: 'Kasyno na żywo',
    sport: 'Sport',
    exchange: 'Giełda',
    promo: 'Promocje',
    menu: 'Menu',
    help: 'Centrum pomocy',
    helpNote: 'Odpowiedzi w minutę',
    vip: 'Klub VIP',
    vipNote: 'Własny opiekun i szybsze wypłaty',
    tournaments: 'Turnieje',
    terms: 'Zasady i warunki',
    play: 'Graj',
    more: 'Dobrze wiedzieć',
    support: 'Porozmawiaj z nami',
  },
  categories: {
    popular: 'Popularne',
    new: 'Nowe gry',
    slots: 'Sloty',
    live: 'Kasyno na żywo',
    jackpots: 'Jackpoty',
    instant: 'Szybkie wygrane',
    table: 'Gry stołowe',
    cards: 'Gry karciane',
    fruits: 'Owoce i klasyki',
    adventures: 'Przygody',
    legends: 'Mity i legendy',
    sweets: 'Słodycze',
    fishing: 'Wędkowanie',
    numbers: 'Bingo i keno',
  },
  tags: { new: 'NOWOŚĆ', hot: 'HIT', jackpot: 'JACKPOT', only: `TYLKO W ${brand.toUpperCase()}` },
  quickActions: {
    welcome: 'Na powitanie',
    live: 'Stoły na żywo',
    jackpots: 'Jackpoty',
    instant: 'Szybkie wygrane',
    cashback: 'Cashback',
    vip: 'Klub VIP',
    sport: 'Hity dnia',
  },
  banners: {
    welcome: {
      title: `${money(500)} na początek`,
      text: 'Podwajamy pierwszy depozyt i dodajemy 100 darmowych spinów',
      button: 'Odbieram',
    },
    jackpot: {
      title: 'Jackpot wisi w powietrzu',
      text: `${money(48_000)} i rośnie`,
      button: 'Spróbuj szczęścia',
    },
    cashback: {
      title: '10% wraca w każdy poniedziałek',
      text: 'Trochę przegrane? Część wróci do domu',
      button: 'Szczegóły',
    },
    live: {
      title: 'Prawdziwe stoły, prawdziwi ludzie',
      text: 'Ruletka i karty dniem i nocą',
      button: 'Zajmij miejsce',
    },
    sport: { title: 'Wielki mecz trwa', text: 'Obstawiaj, póki piłka w grze', button: 'Zobacz kursy' },
    fresh: {
      title: 'Dwanaście nowych gier',
      text: 'W każdy piątek coś do odkrycia',
      button: 'Zagraj pierwszy',
    },
    wheel: { title: 'Darmowy spin codziennie', text: 'Koło zawsze ma niespodziankę', button: 'Zakręć' },
    vip: { title: 'Klub ma dla Ciebie miejsce', text: 'Szybsze wypłaty, lepsze prezenty', button: 'Zajrzyj' },
  },
  bonuses: {
    welcome: {
      name: 'Prezent powitalny',
      short: `100% do ${money(500)}\ni 100 darmowych spinów`,
      full: `<p>Wpłać po raz pierwszy co najmniej ${money(10)} i graj za dwa razy tyle.</p><ul><li>100% do ${money(500)}</li><li>100 darmowych spinów w wybranej grze</li></ul>`,
    },
    reload: {
      name: 'Piątkowe doładowanie',
      short: `50% do ${money(200)} na weekend`,
      full: `<p>W każdy piątek Twój depozyt rośnie o połowę, do ${money(200)}.</p>`,
    },
    spins: {
      name: '50 darmowych spinów',
      short: 'W Lantern Carp, na nasz koszt',
      full: '<p>Czeka na Ciebie pięćdziesiąt spinów. Wygrana jest Twoja po spełnieniu obrotu.</p>',
    },
    cashback: {
      name: 'Poniedziałkowy cashback',
      short: 'Wraca 10% strat z zeszłego tygodnia',
      full: '<p>W poniedziałek rano oddajemy dziesiątą część tego, co kosztował Cię zeszły tydzień.</p>',
    },
    gift: {
      name: 'Prezent dla Ciebie',
      short: `${money(20)} od Twojego opiekuna`,
      full: '<p>Dziękujemy, że jesteś z nami. Wykorzystaj go w dowolnej grze.</p>',
    },
    high: {
      name: 'Wysokie loty',
      short: `125% do ${money(1500)} przy depozycie od ${money(200)}`,
      full: `<p>Dla tych, którzy grają odważnie: 125% do ${money(1500)}.</p>`,
    },
    birthday: {
      name: 'Urodzinowa niespodzianka',
      short: 'Powiedz nam, kiedy masz urodziny',
      full: '<p>Uzupełnij profil: w urodziny na koncie będzie czekał prezent.</p>',
    },
    rules: `<p>Bonusem trzeba obrócić 30 razy w ciągu 7 dni. Najwyższy zakład w tym czasie to ${money(5)}. Jeden bonus na gracza, gospodarstwo i urządzenie.</p>`,
    pending: '<p>Wpłać teraz, a bonus od razu będzie Twój.</p>',
    claim: 'Odbierz bonus',
    details: 'Szczegóły',
    continue: 'Dalej',
    signUp: 'Dołącz i odbierz',
    labels: { popular: 'Popularne', limited: 'Krótko', personal: 'Tylko dla Ciebie' },
  },
  wheel: {
    name: 'Koło Fortuny',
    invitation: 'Jeden darmowy spin dziennie',
    bands: ['Brąz', 'Srebro', 'Złoto'],
    spin: 'Zakręć',
    spinning: 'Powodzenia!',
    collect: 'Odbierz',
    again: 'Do jutra',
    win: 'Wygrana',
    noPrize: 'Było blisko! Wróć jutro',
    condition: (units) => `Przy depozytach od ${money(units)} w tym tygodniu`,
    rules: '<p>Jeden spin dziennie. Nagrody trafiają na konto w minutę i czekają 24 godziny.</p>',
    spins: (count) => `Darmowe spiny: ${count}`,
    nothing: 'Następnym razem',
  },
  ticker: `Witaj w ${brand}! Dziś o 21:00 turniej z pulą ${money(10_000)}. Nowe gry w każdy piątek.`,
  footer: {
    introduction: `${brand} to miejsce dla dorosłych, którzy grają dla zabawy. Ustal limit, rób przerwy i nigdy nie graj za pieniądze, których potrzebujesz.`,
    support: 'Pytania? Pomagamy dniem i nocą',
    copyright: `© 2026 ${brand}. Wszelkie prawa zastrzeżone. 18+`,
  },
  popUps: {
    registration: {
      title: 'Już uciekasz?',
      text: `Twój prezent do ${money(500)} wciąż tu czeka`,
      button: 'Dokończ rejestrację',
    },
    deposit: { title: 'Został jeden krok', text: 'Dziś podwajamy Twój depozyt', button: 'Wróć do wpłaty' },
    verification: { text: 'Potwierdź tożsamość, by wypłacać bez limitów', button: 'Potwierdź teraz' },
  },
  registration: {
    title: `100% do ${money(500)}`,
    subtitle: 'i 100 darmowych spinów',
    text: 'przy pierwszym depozycie',
    terms: 'Mam ukończone 18 lat i akceptuję <a href="/page/terms">zasady i warunki</a>',
    news: 'Chcę wiedzieć o prezentach i nowych grach',
  },
  selfExclusion: {
    terms:
      'W czasie samowykluczenia nie można się zalogować, wpłacać ani grać. Nie da się go skrócić. Otwarte zakłady zostaną rozliczone, a saldo wypłacimy na prośbę.',
    consent: 'Rozumiem i chcę się wykluczyć',
  },
  help: {
    title: 'Centrum pomocy',
    sections: [
      {
        route: '/account',
        title: 'Konto',
        items: [
          [
            'Jak założyć konto?',
            '<p>Naciśnij „Zarejestruj się”, podaj kontakt i wybierz hasło. To mniej niż minuta.</p>',
          ],
          [
            'Nie pamiętam hasła',
            '<p>Na ekranie logowania naciśnij „Nie pamiętasz hasła?”. Wyślemy kod i ustawisz nowe.</p>',
          ],
          ['Czy mogę mieć dwa konta?', '<p>Nie. Jedna osoba ma jedno konto, drugie zostanie zamknięte.</p>'],
        ],
      },
      {
        route: '/payments',
        title: 'Wpłaty i wypłaty',
        items: [
          [
            'Kiedy dojdzie wpłata?',
            '<p>Zwykle od razu. Przelew bankowy może potrwać jeden dzień roboczy.</p>',
          ],
          [
            'Kiedy dostanę wygraną?',
            '<p>Wniosek sprawdzamy w godzinę. Bank potrzebuje potem do trzech dni.</p>',
          ],
          [
            'Dlaczego odrzucono wypłatę?',
            '<p>Najczęściej konto należy do kogoś innego albo trwa obrót bonusem.</p>',
          ],
        ],
      },
      {
        route: '/verification',
        title: 'Weryfikacja',
        items: [
          [
            'Jakie dokumenty są potrzebne?',
            '<ul><li>Dowód osobisty lub paszport</li><li>Rachunek z adresem, nie starszy niż trzy miesiące</li></ul>',
          ],
          ['Ile to trwa?', '<p>W dzień dziesięć minut, w nocy kilka godzin.</p>'],
        ],
      },
      {
        route: '/bonuses',
        title: 'Bonusy',
        items: [
          [
            'Czym jest obrót?',
            '<p>Pieniędzmi z bonusu trzeba zagrać kilka razy, zanim je wypłacisz. Pasek przy bonusie pokazuje postęp.</p>',
          ],
          [
            'Czy mogę zrezygnować z bonusu?',
            '<p>Tak, w każdej chwili: otwórz go w „Promocjach” i naciśnij „Anuluj”.</p>',
          ],
        ],
      },
    ],
  },
  payments: {
    depositNote: 'Korzystaj z konta na swoje nazwisko.',
    withdrawalNote: 'Wnioski sprawdzamy w godzinę.',
    terms: 'Znam <a href="/page/terms">warunki płatności</a>',
    tag: 'Najszybsza',
    card: 'Karta płatnicza',
    bank: 'Przelew bankowy',
    instant: 'Szybki przelew',
    mobile: 'Płatność mobilna',
    crypto: 'Portfel krypto',
    byHand: 'Przelew ręczny',
    guide:
      '<h3>Trzy kroki</h3><ol><li>Wybierz kwotę i naciśnij „Wpłać”.</li><li>Potwierdź płatność w oknie, które się otworzy.</li><li>Wróć: pieniądze już są.</li></ol>',
  },
  faq: {
    title: 'Częste pytania',
    button: 'Wszystkie odpowiedzi',
    questions: [
      [
        'Czy gra jest tu bezpieczna?',
        '<p>Tak. Płatności są szyfrowane, a gry sprawdzają niezależne laboratoria.</p>',
      ],
      ['Jak odebrać prezent powitalny?', `<p>Dołącz, wpłać co najmniej ${money(10)}, a doda się sam.</p>`],
      [
        'Czy mogę najpierw zagrać za darmo?',
        '<p>Większość gier ma demo: dotknij obrazka i wybierz „Demo”.</p>',
      ],
    ],
  },
  cards: {
    title: 'W tym tygodniu',
    week: { title: 'Wyścig tygodnia', text: `<p>Pula nagród <b>${money(25_000)}</b></p>`, label: 'Trwa' },
    friend: { title: 'Zaproś znajomego', text: `<p>${money(25)} dla każdego z Was</p>`, label: 'Nowość' },
    app: {
      title: 'Wypłaty w godzinę',
      text: '<p>Dziewięć na dziesięć jeszcze szybciej</p>',
      label: 'Obietnica',
    },
  },
  pages: {
    terms: [
      'Zasady i warunki',
      '<h1>Zasady i warunki</h1><p>Trzeba mieć ukończone 18 lat. Graj tylko stamtąd, gdzie mieszkasz, za własne pieniądze i na jednym koncie.</p><h2>Płatności</h2><p>Wypłacamy na konto, z którego przyszła wpłata.</p>',
    ],
    vip: [
      'Klub VIP',
      '<h1>Miejsce czeka</h1><p>Klubowicze mają własnego opiekuna, wyższe limity i wypłaty w godzinę.</p><p><a href="/deposit">Wpłać depozyt</a> i zbierz pierwsze punkty.</p>',
    ],
    tournaments: [
      'Turnieje',
      `<h1>Wyścig tygodnia</h1><p>Liczy się każda wygrana. Setka najlepszych dzieli się pulą ${money(25_000)}.</p><p><a href="/casino">Do gier</a></p>`,
    ],
  },
  embedded: {
    balance: 'Saldo',
    demo: 'Pieniądze na niby',
    bet: 'Zakład',
    win: 'Wygrana',
    spin: 'Zakręć',
    lobby: 'Gry',
    deposit: 'Wpłać',
    signIn: 'Zaloguj się',
    signUp: 'Zarejestruj się',
    noMoney: 'Za mało środków na ten zakład',
    pay: { title: 'Potwierdź płatność', yes: 'Potwierdź', no: 'Odrzuć', back: 'Wróć do profilu' },
    verify: {
      title: 'Potwierdzenie tożsamości',
      text: 'Połóż dokument na stole i zrób zdjęcie. Wszystko musi być czytelne.',
      photo: 'Zrób zdjęcie',
      done: 'Zakończ',
    },
    chat: {
      title: 'Pomoc',
      hello: 'Cześć! W czym możemy pomóc?',
      answer: 'Dziękujemy, ktoś z zespołu już to sprawdza.',
      write: 'Napisz wiadomość',
    },
    sport: {
      live: 'Na żywo',
      slip: 'Tu pojawią się Twoje zakłady',
      signIn: 'Zaloguj się, by obstawiać',
      bets: 'Moje zakłady',
      draw: 'Remis',
    },
    site: 'Jesteś z powrotem. Dalej prowadzi aplikacja.',
  },
  winners: {
    title: 'Właśnie wygrywają',
    now: 'Przed chwilą',
    odds: 'Najlepsze kursy',
    top: 'Największe wygrane',
  },
});
