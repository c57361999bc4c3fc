import type { Say, Texts } from './en';

export const es = ({ brand, money }: Say): Texts => ({
  navigation: {
    home: 'Inicio',
    casino: 'Casino',
    live: 'Casino en vivo',
    sport: 'Deportes',
    exchange: 'Exchange',
    promo: 'Promos',
    menu: 'Menú',
    help: 'Centro de ayuda',
    helpNote: 'Respuestas en un minuto',
    vip: 'Club VIP',
    vipNote: 'Tu propio asesor y pagos más rápidos',
    tournaments: 'Torneos',
    terms: 'Reglas y condiciones',
    play: 'Jugar',
    more: 'Bueno saberlo',
    support: 'Chatea con nosotros',
  },
  categories: {
    popular: 'Populares',
    new: 'Juegos nuevos',
    slots: 'Tragamonedas',
    live: 'Casino en vivo',
    jackpots: 'Jackpots',
    instant: 'Premios al instante',
    table: 'Juegos de mesa',
    cards: 'Juegos de cartas',
    fruits: 'Frutas y clásicos',
    adventures: 'Aventuras',
    legends: 'Mitos y leyendas',
    sweets: 'Dulces y caramelos',
    fishing: 'Pesca',
    numbers: 'Bingo y keno',
  },
  tags: { new: 'NUEVO', hot: 'TOP', jackpot: 'JACKPOT', only: `SOLO EN ${brand.toUpperCase()}` },
  quickActions: {
    welcome: 'Bienvenida',
    live: 'Mesas en vivo',
    jackpots: 'Jackpots',
    instant: 'Al instante',
    cashback: 'Cashback',
    vip: 'Club VIP',
    sport: 'Partidazos',
  },
  banners: {
    welcome: {
      title: `${money(500)} para empezar`,
      text: 'Duplicamos tu primer depósito y sumamos 100 giros gratis',
      button: 'Lo quiero',
    },
    jackpot: {
      title: 'El jackpot está por caer',
      text: `${money(48_000)} y subiendo`,
      button: 'Prueba suerte',
    },
    cashback: {
      title: '10% de vuelta cada lunes',
      text: '¿Perdiste un poco? Una parte regresa a casa',
      button: 'Ver más',
    },
    live: {
      title: 'Mesas reales, gente real',
      text: 'Ruleta y cartas, de día y de noche',
      button: 'Tomar asiento',
    },
    sport: {
      title: 'El gran partido ya empezó',
      text: 'Apuesta mientras rueda la pelota',
      button: 'Ver cuotas',
    },
    fresh: {
      title: 'Doce juegos nuevos',
      text: 'Cada viernes hay algo por descubrir',
      button: 'Jugar primero',
    },
    wheel: { title: 'Un giro gratis al día', text: 'La rueda siempre guarda una sorpresa', button: 'Girar' },
    vip: {
      title: 'El club te guarda un lugar',
      text: 'Pagos más rápidos, mejores regalos',
      button: 'Mirar adentro',
    },
  },
  bonuses: {
    welcome: {
      name: 'Regalo de bienvenida',
      short: `100% hasta ${money(500)}\ny 100 giros gratis`,
      full: `<p>Haz tu primer depósito de al menos ${money(10)} y juega con el doble.</p><ul><li>100% hasta ${money(500)}</li><li>100 giros gratis en el juego que elijas</li></ul>`,
    },
    reload: {
      name: 'Recarga del viernes',
      short: `50% hasta ${money(200)} para el fin de semana`,
      full: `<p>Cada viernes tu depósito crece la mitad, hasta ${money(200)}.</p>`,
    },
    spins: {
      name: '50 giros gratis',
      short: 'Para Lantern Carp, invita la casa',
      full: '<p>Cincuenta giros te esperan. Lo que ganes con ellos es tuyo después de apostarlo.</p>',
    },
    cashback: {
      name: 'Cashback del lunes',
      short: 'Vuelve el 10% de lo perdido la semana pasada',
      full: '<p>El lunes por la mañana te devolvemos la décima parte de lo que te costó la semana pasada.</p>',
    },
    gift: {
      name: 'Un regalo para ti',
      short: `${money(20)} de parte de tu asesor`,
      full: '<p>Gracias por estar con nosotros. Disfrútalo en cualquier juego.</p>',
    },
    high: {
      name: 'Altos vuelos',
      short: `125% hasta ${money(1500)} en depósitos desde ${money(200)}`,
      full: `<p>Para quienes juegan en grande: 125% hasta ${money(1500)}.</p>`,
    },
    birthday: {
      name: 'Sorpresa de cumpleaños',
      short: 'Cuéntanos cuándo es y verás',
      full: '<p>Completa tu perfil: en tu cumpleaños te espera un regalo en la cuenta.</p>',
    },
    rules: `<p>El bono debe apostarse 30 veces en 7 días. La apuesta máxima mientras tanto es ${money(5)}. Un bono por jugador, hogar y dispositivo.</p>`,
    pending: '<p>Haz un depósito ahora y el bono será tuyo al instante.</p>',
    claim: 'Quiero el bono',
    details: 'Detalles',
    continue: 'Continuar',
    signUp: 'Regístrate y llévatelo',
    labels: { popular: 'Popular', limited: 'Por poco tiempo', personal: 'Solo para ti' },
  },
  wheel: {
    name: 'Rueda de la Fortuna',
    invitation: 'Un giro gratis cada día',
    bands: ['Bronce', 'Plata', 'Oro'],
    spin: 'Girar',
    spinning: '¡Suerte!',
    collect: 'Cobrar',
    again: 'Hasta mañana',
    win: 'Ganaste',
    noPrize: '¡Por poco! Vuelve mañana',
    condition: (units) => `Con depósitos desde ${money(units)} esta semana`,
    rules: '<p>Un giro al día. Los premios llegan a tu cuenta en un minuto y duran 24 horas.</p>',
    spins: (count) => `${count} giros gratis`,
    nothing: 'La próxima',
  },
  ticker: `¡Bienvenido a ${brand}! Esta noche a las 21: torneo con ${money(10_000)} en premios. Juegos nuevos cada viernes.`,
  footer: {
    introduction: `${brand} es un lugar para adultos que juegan por diversión. Ponte un límite, haz pausas y nunca juegues con dinero que necesitas.`,
    support: '¿Preguntas? Nuestro soporte responde de día y de noche',
    copyright: `© 2026 ${brand}. Todos los derechos reservados. 18+`,
  },
  popUps: {
    registration: {
      title: '¿Ya te vas?',
      text: `Tu regalo de hasta ${money(500)} sigue aquí`,
      button: 'Terminar el registro',
    },
    deposit: { title: 'Falta un paso', text: 'Hoy duplicamos tu depósito', button: 'Volver al depósito' },
    verification: { text: 'Confirma tu identidad para retirar sin límites', button: 'Confirmar ahora' },
  },
  registration: {
    title: `100% hasta ${money(500)}`,
    subtitle: 'y 100 giros gratis',
    text: 'en tu primer depósito',
    terms: 'Soy mayor de 18 años y acepto las <a href="/page/terms">reglas y condiciones</a>',
    news: 'Quiero saber de regalos y juegos nuevos',
  },
  selfExclusion: {
    terms:
      'Durante la autoexclusión no puedes entrar, depositar ni jugar. No se puede terminar antes. Las apuestas abiertas se liquidan y tu saldo se paga cuando lo pidas.',
    consent: 'Lo leí y quiero excluirme',
  },
  help: {
    title: 'Centro de ayuda',
    sections: [
      {
        route: '/account',
        title: 'Cuenta',
        items: [
          [
            '¿Cómo me registro?',
            '<p>Pulsa “Registrarse”, escribe tu contacto y elige una contraseña. Toma menos de un minuto.</p>',
          ],
          [
            'Olvidé mi contraseña',
            '<p>Pulsa “¿Olvidaste tu contraseña?” al entrar. Te enviamos un código y eliges una nueva.</p>',
          ],
          ['¿Puedo tener dos cuentas?', '<p>No. Una cuenta por persona: la segunda se cierra.</p>'],
        ],
      },
      {
        route: '/payments',
        title: 'Depósitos y retiros',
        items: [
          [
            '¿Cuándo llega mi depósito?',
            '<p>Casi siempre al instante. Una transferencia puede tardar un día hábil.</p>',
          ],
          [
            '¿Cuándo recibo mis ganancias?',
            '<p>Revisamos la solicitud en una hora. Después tu banco necesita hasta tres días.</p>',
          ],
          [
            '¿Por qué rechazaron mi retiro?',
            '<p>Casi siempre porque la cuenta es de otra persona o queda un bono por apostar.</p>',
          ],
        ],
      },
      {
        route: '/verification',
        title: 'Verificación',
        items: [
          [
            '¿Qué documentos necesitan?',
            '<ul><li>Documento de identidad o pasaporte</li><li>Una factura con tu dirección, de los últimos tres meses</li></ul>',
          ],
          ['¿Cuánto tarda?', '<p>Diez minutos de día, unas horas de noche.</p>'],
        ],
      },
      {
        route: '/bonuses',
        title: 'Bonos',
        items: [
          [
            '¿Qué significa apostar un bono?',
            '<p>El dinero del bono se juega varias veces antes de poder retirarlo. La barra del bono muestra cuánto llevas.</p>',
          ],
          ['¿Puedo devolver un bono?', '<p>Sí, cuando quieras: ábrelo en “Promos” y pulsa “Cancelar”.</p>'],
        ],
      },
    ],
  },
  payments: {
    depositNote: 'Usa una cuenta a tu nombre.',
    withdrawalNote: 'Revisamos las solicitudes en una hora.',
    terms: 'Leí las <a href="/page/terms">condiciones de pago</a>',
    tag: 'El más rápido',
    card: 'Tarjeta bancaria',
    bank: 'Transferencia bancaria',
    instant: 'Transferencia inmediata',
    mobile: 'Dinero móvil',
    crypto: 'Billetera cripto',
    byHand: 'Transferencia manual',
    guide:
      '<h3>Tres pasos</h3><ol><li>Elige un monto y pulsa “Depositar”.</li><li>Confirma el pago en la ventana que se abre.</li><li>Vuelve: el dinero ya está.</li></ol>',
  },
  faq: {
    title: 'Preguntas frecuentes',
    button: 'Todas las respuestas',
    questions: [
      [
        '¿Es seguro jugar aquí?',
        '<p>Sí. Los pagos van cifrados y laboratorios independientes revisan los juegos.</p>',
      ],
      [
        '¿Cómo recibo el regalo de bienvenida?',
        `<p>Regístrate, deposita al menos ${money(10)} y se suma solo.</p>`,
      ],
      [
        '¿Puedo jugar gratis primero?',
        '<p>Casi todos los juegos tienen demo: toca la imagen y elige “Demo”.</p>',
      ],
    ],
  },
  cards: {
    title: 'Esta semana',
    week: {
      title: 'La carrera de la semana',
      text: `<p>Premios por <b>${money(25_000)}</b></p>`,
      label: 'En vivo',
    },
    friend: { title: 'Trae a un amigo', text: `<p>${money(25)} para cada uno</p>`, label: 'Nuevo' },
    app: { title: 'Pagos en una hora', text: '<p>Nueve de cada diez, aún antes</p>', label: 'Promesa' },
    guide: 'Bueno saberlo',
    start: {
      title: 'Tu primera noche',
      text: `<ul class="list-check"><li aria-checked="true">Abre una cuenta</li><li>Deposita desde ${money(5)}</li><li>Pide tu regalo en 7 días</li></ul>`,
      label: '',
    },
    limits: {
      title: 'Juega con tus reglas',
      text: '<p>Pon un límite por día, semana o mes. Uno más bajo vale <b>en el acto</b>; uno más alto, a las 24 horas, para que nadie lo suba en caliente. Las pausas de un día a seis meses están a un toque.</p>',
      label: '',
    },
  },
  pages: {
    terms: [
      'Reglas y condiciones',
      '<h1>Reglas y condiciones</h1><p>Debes ser mayor de 18 años. Juega solo desde donde vives, con tu propio dinero y una sola cuenta.</p><h2>Pagos</h2><p>Pagamos a la cuenta desde la que depositaste.</p>',
    ],
    vip: [
      'Club VIP',
      '<h1>Tu lugar te espera</h1><p>Los socios tienen un asesor propio, límites más altos y pagos en menos de una hora.</p><p><a href="/deposit">Haz un depósito</a> y junta tus primeros puntos.</p>',
    ],
    tournaments: [
      'Torneos',
      `<h1>La carrera de la semana</h1><p>Cada victoria cuenta. Los cien mejores se reparten ${money(25_000)}.</p><p><a href="/casino">A los juegos</a></p>`,
    ],
  },
  embedded: {
    balance: 'Saldo',
    demo: 'Dinero de prueba',
    bet: 'Apuesta',
    win: 'Ganaste',
    spin: 'Girar',
    lobby: 'Juegos',
    deposit: 'Depositar',
    signIn: 'Entrar',
    signUp: 'Registrarse',
    noMoney: 'No alcanza para esta apuesta',
    pay: { title: 'Confirma tu pago', yes: 'Confirmar', no: 'Rechazar', back: 'Volver a mi perfil' },
    verify: {
      title: 'Verificación de identidad',
      text: 'Pon tu documento sobre una mesa y toma una foto. Todo debe leerse bien.',
      photo: 'Tomar una foto',
      done: 'Terminar',
      refusal: 'La foto está borrosa. Repítela con buena luz.',
    },
    chat: {
      title: 'Soporte',
      hello: '¡Hola! ¿En qué te ayudamos?',
      answer: 'Gracias, un compañero ya lo está revisando.',
      write: 'Escribe un mensaje',
    },
    sport: {
      live: 'En vivo',
      slip: 'Aquí aparecen tus apuestas',
      signIn: 'Entra para apostar',
      bets: 'Mis apuestas',
      draw: 'Empate',
    },
    site: 'Estás de vuelta. La aplicación sigue desde aquí.',
  },
  winners: {
    title: 'Ganadores de ahora',
    now: 'Recién ganaron',
    odds: 'Mejores cuotas',
    top: 'Grandes premios',
  },
});
