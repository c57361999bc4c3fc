import { TICKER_DEFAULT_TEXT_COLOR } from '@/entities/cms';
import { useSuspendingQuery } from '@/shared/api';
import { TickerDocument } from '../api/ticker.content';
import { TickerMarquee } from './TickerMarquee';

const NO_VARIABLES = {};

/** The site's news of the moment. */
export function useTicker() {
  const ticker = useSuspendingQuery(TickerDocument, NO_VARIABLES).ticker?.ticker?.mobile;
  return {
    text: ticker?.tickerText ?? '',
    color: ticker?.tickerColor || TICKER_DEFAULT_TEXT_COLOR,
    enabled: ticker?.enableTicker ?? false,
  };
}

export function Ticker() {
  const { text, color, enabled } = useTicker();
  return enabled && text ? <TickerMarquee text={text} color={color} /> : null;
}
