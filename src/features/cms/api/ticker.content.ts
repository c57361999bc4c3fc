import { graphql } from '@/shared/api/content';

export const TickerDocument = graphql(`
  query Ticker {
    ticker {
      ticker {
        mobile {
          tickerText
          enableTicker
          tickerColor
        }
      }
    }
  }
`);
