import { graphql } from '@/shared/api/content';

export const TickerDocument = graphql(`
  query Ticker @partial(fields: ["tickerColor"]) {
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
