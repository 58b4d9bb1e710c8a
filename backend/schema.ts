import {
  type DocumentNode,
  execute,
  type ExecutionResult,
  GraphQLError,
  parse,
  validate,
} from 'graphql'
import { answers } from './answers'
import { contract } from './contract'
import { openPage } from './pages/areas'
import { type PageAnswer } from './pages/page'
import { checkVariables, type Headers, readRequest } from './request'
import { makeOffer } from './world/bookings/afterSale'
import { dayOf } from './world/days'
import { answerCard, type PaymentIntent } from './world/payments/cards'
import { type PaymentFlow } from './world/payments/conditions'
import { type LedgerEntry, ledgerEntryOf } from './world/payments/ledger'
import { createWorld, type World } from './world/world'

interface BackendOptions {
  /** The dates of all bookings count from this day. */
  today?: Date
  /** Where the pictures are served, without a slash at the end. */
  pictureAddress?: string
  /** The app takes its campaign look, and the recommended prices are lower. */
  campaignIsActive?: boolean
  /** Gets the mails that a real backend would send. */
  onMail?: World['sendMail']
  /** Stands for the customers' phones. */
  onSms?: (phone: string, text: string) => void
}

export interface Operation {
  /** The operation, as text or parsed. */
  query: string | DocumentNode
  variables?: Record<string, unknown> | null
  operationName?: string | null
  headers?: Headers
}

export interface Backend extends Pick<World, 'endSession' | 'reopenSession'> {
  execute(operation: Operation): Promise<ExecutionResult>
  /** Opens an outside page; with a `form`, sends that to it. */
  openPage(address: string, form?: Record<string, string>): PageAnswer
  switchCampaign(isActive: boolean): void
  /** Plays the house that was asked. Tells whether the inquiry is still open. */
  makeOffer(bookingNumber: string): boolean
  /** Plays the card provider: with the outcome "accepted" the card pays. */
  answerCard(clientSecret: string, outcome?: unknown): PaymentIntent | undefined
  /** All payments since the start, the oldest first. */
  ledger(): LedgerEntry[]
  /** From now on these ways to pay are not offered, and all others are. */
  startMaintenance(flows: PaymentFlow[]): void
}

/** A backend with a world of its own: nothing that happens in it is seen in another one. */
export function createBackend({
  today,
  pictureAddress,
  campaignIsActive,
  onMail,
  onSms,
}: BackendOptions = {}): Backend {
  const world = createWorld(dayOf(today ?? new Date()), campaignIsActive)
  if (onMail) world.sendMail = onMail
  world.till.onSms = onSms

  return {
    endSession: world.endSession,
    reopenSession: world.reopenSession,
    openPage: (address, form) => openPage(new URL(address), form, world),
    switchCampaign(isActive) {
      world.campaignIsActive = isActive
    },
    makeOffer: (bookingNumber) => makeOffer(bookingNumber, world),
    answerCard: (clientSecret, outcome) => answerCard(world, clientSecret, outcome),
    ledger: () => world.till.payments.map(ledgerEntryOf),
    startMaintenance(flows) {
      world.till.flowsInMaintenance = new Set(flows)
    },

    async execute({ query, variables, operationName, headers = {} }) {
      try {
        const request = readRequest(headers, world, pictureAddress)
        const document = typeof query === 'string' ? parse(query) : query
        const errors = validate(contract(), document)
        if (errors.length) return { errors }
        checkVariables(variables)
        return await execute({
          schema: contract(),
          document,
          rootValue: answers,
          contextValue: request,
          variableValues: variables,
          operationName,
        })
      } catch (error) {
        if (error instanceof GraphQLError) return { errors: [error] }
        throw error
      }
    },
  }
}
