/*
 * Adds the support screens and their parameters to the app-wide route types.
 */
import { type FaqCategory, type FaqQuestion } from './faq/readFaq'

interface StaticContentParameters {
  contentName?: string
  useAnimatedHeader?: boolean
}

/**
 * Declaration merging extends the Routes interface of that module, so navigate and useRouteParams
 * can check these names and parameters.
 */
declare module '#/navigation/routes' {
  interface Routes {
    More: undefined
    StaticContent: StaticContentParameters
    StaticContentGlobal: StaticContentParameters
    AboutCashback: undefined
    AboutCashbackGlobal: undefined
    Faq: undefined
    /**
     * The parsed object itself is the parameter, not an id to look up.
     */
    FaqCategory: { parsedData?: FaqCategory }
    FaqContent: { parsedData?: FaqQuestion }
    Careers: undefined
    ContactOptions: { bookingNumber?: string }
    Contact: { bookingNumber?: string }
    ContactConfirmation: undefined
    CallbackRequest: undefined
  }
}
