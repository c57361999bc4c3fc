/* A small slot machine: three rows of three reels. The server throws the dice and keeps the balance. */
(() => {
  const { symbols, bets, labels, locale, currency, roundUrl, backdrop, name } = window.DATA;
  let { balance } = window.DATA;
  const ROWS = 3;
  const REELS = 3;
  const canvas = document.querySelector('canvas');
  const pen = canvas.getContext('2d');
  const money = new Intl.NumberFormat(locale, { style: 'currency', currency, maximumFractionDigits: 2 });
  const load = (url) => Object.assign(new Image(), { src: url, crossOrigin: 'anonymous' });
  const pictures = symbols.map(load);
  const scenery = load(backdrop);

  let bet = 1;
  let spinning = false;
  let grid = Array.from({ length: REELS }, (_, reel) =>
    [0, 1, 2].map((row) => (reel * 2 + row) % symbols.length),
  );
  let winning = [];
  // Each reel shows its strip from `offset` symbols above the window.
  const reels = grid.map((cells) => ({ strip: cells, offset: 0, stopAt: 0, startedAt: 0 }));

  const show = (id, text) => {
    document.getElementById(id).textContent = text;
  };
  const tell = () => {
    show('balance', money.format(balance));
    show('bet', money.format(bets[bet]));
  };

  function draw(now) {
    const ratio = devicePixelRatio || 1;
    const { clientWidth: width, clientHeight: height } = canvas;
    if (canvas.width !== Math.round(width * ratio)) {
      canvas.width = Math.round(width * ratio);
      canvas.height = Math.round(height * ratio);
    }
    pen.setTransform(ratio, 0, 0, ratio, 0, 0);
    pen.clearRect(0, 0, width, height);
    if (scenery.complete && scenery.naturalWidth) {
      const side = Math.max(width, height);
      pen.globalAlpha = 0.8;
      pen.drawImage(scenery, (width - side) / 2, (height - side) / 2, side, side);
      pen.globalAlpha = 1;
    }
    const cell = Math.min((width - 24) / REELS, (height - 24) / ROWS);
    const left = (width - cell * REELS) / 2;
    const top = (height - cell * ROWS) / 2;
    pen.fillStyle = 'rgba(18, 6, 31, .72)';
    pen.strokeStyle = '#ffc21a';
    pen.lineWidth = 5;
    pen.beginPath();
    pen.roundRect(left - 6, top - 6, cell * REELS + 12, cell * ROWS + 12, 16);
    pen.fill();
    pen.stroke();
    pen.save();
    pen.clip();
    reels.forEach((reel, index) => {
      if (reel.stopAt) {
        const share = Math.min(1, (now - reel.startedAt) / (reel.stopAt - reel.startedAt));
        const eased = 1 - (1 - share) ** 3;
        reel.offset = (reel.strip.length - ROWS) * (1 - eased);
        if (share === 1) reel.stopAt = 0;
      }
      const first = Math.floor(reel.offset);
      for (let row = -1; row <= ROWS; row++) {
        const symbol = reel.strip[first + row];
        const picture = pictures[symbol];
        if (!picture?.complete || !picture.naturalWidth) continue;
        const y = top + (row - (reel.offset - first)) * cell;
        const beat =
          !spinning && winning.includes(index * ROWS + row) ? 1 + Math.sin(now / 120) * 0.08 : 0.88;
        const size = cell * beat;
        pen.drawImage(picture, left + index * cell + (cell - size) / 2, y + (cell - size) / 2, size, size);
      }
    });
    pen.restore();
    requestAnimationFrame(draw);
  }

  async function spin() {
    if (spinning) return;
    if (balance < bets[bet]) {
      show('message', labels.noMoney);
      return;
    }
    spinning = true;
    winning = [];
    balance -= bets[bet];
    tell();
    show('message', '');
    const answer = await fetch(roundUrl, {
      method: 'POST',
      body: JSON.stringify({ bet: bets[bet], symbols: symbols.length, name }),
    }).then((response) => response.json());
    if (answer.error) {
      balance += bets[bet];
      spinning = false;
      tell();
      show('message', labels.noMoney);
      return;
    }
    const startedAt = performance.now();
    reels.forEach((reel, index) => {
      const turning = Array.from({ length: 14 + index * 5 }, () =>
        Math.floor(Math.random() * symbols.length),
      );
      reel.strip = [...answer.grid[index], ...turning, ...grid[index]];
      reel.offset = reel.strip.length - ROWS;
      reel.startedAt = startedAt;
      reel.stopAt = startedAt + 900 + index * 260;
    });
    grid = answer.grid;
    setTimeout(
      () => {
        spinning = false;
        winning = answer.winning;
        balance = answer.balance ?? balance + answer.win;
        tell();
        show('message', answer.win ? `${labels.win} ${money.format(answer.win)}` : '');
      },
      900 + REELS * 260,
    );
  }

  document.getElementById('spin').onclick = spin;
  for (const [id, step] of [
    ['less', -1],
    ['more', 1],
  ]) {
    document.getElementById(id).onclick = () => {
      bet = Math.max(0, Math.min(bets.length - 1, bet + step));
      tell();
    };
  }
  tell();
  requestAnimationFrame(draw);
})();
