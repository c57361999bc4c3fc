import { COLORS, HtmlContent } from '@/shared/ui';
import type { GallerySection } from '../types';
import { State } from './State';

const ARTICLE = `
<h1>Правила <b>бонуса</b></h1>
<p>Бонус даётся за <strong>первый депозит</strong>, <em>не позднее</em> <i><b>30 дней</b></i> после
<u>регистрации</u>. Подробнее: <a href="/promo/12">условия акции</a>.<br>Вторая строка.</p>
<h2>Wymagania</h2>
<ul><li>Obrót <s>40</s> 35 razy</li><li>Najwyższa stawka: 20 zł
  <ol start="9"><li>na automatach</li><li>przy stołach</li></ol></li></ul>
<ul class="list-check"><li aria-checked="true"><label>Konto <a href="/menu">potwierdzone</a></label></li><li>Depozyt wpłacony</li></ul>
<h3>Uwaga</h3>
<blockquote>Gra może uzależniać. Graj odpowiedzialnie.</blockquote>
<hr>
<h4>Największy nagłówek</h4>
<table><tr><th>Poziom</th><th>Limit</th></tr><tr><td>Srebrny</td><td>1 000 zł</td></tr></table>
<p style="text-align:center;color:#ffdf8b">Wyśrodkowany tekst</p>`;

/** About 50 KB, as long as the longest legal texts. */
const LEGAL = Array.from(
  { length: 110 },
  (_, index) =>
    `<h3>${index + 1}. Обработка персональных данных</h3><p>Оператор хранит <b>данные игрока</b> не дольше, чем этого требует
закон, и передаёт их третьим лицам только для проверки личности, платежей и предотвращения мошенничества.
<a href="/privacy">Политика</a> действует с даты публикации; изменения вступают в силу через 14 дней.</p><ul><li>имя</li><li>адрес</li></ul>`,
).join('');

export const kitHtml: GallerySection = {
  name: 'kit-html',
  title: 'Server HTML',
  render: () => (
    <>
      <HtmlContent html={ARTICLE} testID="kit.html" />
      <State name="Escaped markup, muted, links as text">
        <HtmlContent
          html="&lt;p&gt;Markup written &lt;b&gt;with references&lt;/b&gt;, &lt;a href='/x'&gt;a link&lt;/a&gt;&lt;/p&gt;&lt;br&gt;"
          baseStyle={{ color: COLORS.Text.Disable }}
          withLinks={false}
        />
      </State>
    </>
  ),
};

export const kitLegal: GallerySection = {
  name: 'kit-legal',
  title: `A legal text of ${Math.round(new Blob([LEGAL]).size / 1024)} KB`,
  render: () => <HtmlContent html={LEGAL} testID="kit.legal" />,
};
