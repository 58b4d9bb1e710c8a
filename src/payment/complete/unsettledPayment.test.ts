import AsyncStorage from '@react-native-async-storage/async-storage'
import { comeBack, leaveApp } from '../../../testing/appState'
import { keyValueStore } from '#/platform/storage/keyValueStore'
import {
  keepPayment,
  notePayment,
  notePin,
  restoreUnsettledPayments,
  settleOnceRead,
  settlePayment,
  unsettledPayments,
} from './unsettledPayment'

async function restart() {
  unsettledPayments({})
  await restoreUnsettledPayments()
  return unsettledPayments()
}

test('payments outlast the run of the app, each with its account, until they are settled', async () => {
  keepPayment('anna', 1)
  keepPayment('ben', 2)
  keepPayment('anna', 3)
  notePayment(1, { isHandedIn: true })
  keepPayment('anna', 1)
  settlePayment(3)
  expect(await restart()).toMatchObject({
    anna: [{ qzPaymentId: 1, isHandedIn: true }],
    ben: [{ qzPaymentId: 2 }],
  })
})

test('an account whose payments are settled leaves no trace, nor does one of an older version', async () => {
  await AsyncStorage.setItem('unsettledPayments', '{"anna":[],"ben":[{"qzPaymentId":2}]}')
  expect(Object.keys(await restart())).toEqual(['ben'])
  expect(await AsyncStorage.getItem('unsettledPayments')).not.toContain('anna')
  settlePayment(2)
  expect(unsettledPayments()).toEqual({})
  expect(await AsyncStorage.getItem('unsettledPayments')).toBe('{}')
})

test('a payment is kept until its confirmation has stood in front for two seconds', async () => {
  jest.useFakeTimers()
  keepPayment('anna', 1)
  settleOnceRead(1)
  expect(unsettledPayments()).toEqual({})
  await jest.advanceTimersByTimeAsync(1000)
  await leaveApp()
  await jest.advanceTimersByTimeAsync(5000)
  expect(await restart()).toMatchObject({ anna: [{ qzPaymentId: 1 }] })

  settleOnceRead(1)
  await comeBack()
  await jest.advanceTimersByTimeAsync(2000)
  expect(await restart()).toEqual({})
  jest.useRealTimers()
})

test('a payment is kept when a busy device refuses at first', async () => {
  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('busy'))
  keepPayment('dora', 6)
  await new Promise((resolve) => setTimeout(resolve, 400))
  expect(await restart()).toMatchObject({ dora: [{ qzPaymentId: 6 }] })
})

test('earlier payments that the device withholds at the start are not written over', async () => {
  keepPayment('emil', 8)
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error('busy'))
  expect(await restart()).toEqual({})
  keepPayment('emil', 9)
  notePayment(9, { isHandedIn: true })
  await new Promise((resolve) => setTimeout(resolve, 0))
  expect(unsettledPayments().emil).toMatchObject([{ qzPaymentId: 8 }, { qzPaymentId: 9 }])
  expect(await restart()).toMatchObject({ emil: [{ qzPaymentId: 8 }, { qzPaymentId: 9 }] })
})

test('a payment waits for its PIN again only when all that were sent are refused', () => {
  keepPayment('clara', 5)
  const isHandedIn = () => unsettledPayments().clara?.[0]?.isHandedIn
  notePin(5, 'sent')
  notePin(5, 'sent')
  notePin(5, 'refused')
  expect(isHandedIn()).toBe(true)
  notePin(5, 'refused')
  expect(isHandedIn()).toBe(false)
})

test('those of older versions are read, and damaged ones keep nobody from paying', async () => {
  await AsyncStorage.setItem('unsettledPayments', '{"anna":7000000001}')
  expect(await restart()).toMatchObject({ anna: [{ qzPaymentId: 7_000_000_001 }] })
  await AsyncStorage.setItem(
    'unsettledPayments',
    '{"anna":[null,{"told":"noAnswer"},{"qzPaymentId":7,"told":"noAnswer"}],"ben":null}',
  )
  expect(await restart()).toMatchObject({ anna: [{ qzPaymentId: 7, told: 'noAnswer' }] })
  // The backend may send its long numbers as texts.
  await AsyncStorage.setItem('unsettledPayments', '{"anna":[{"qzPaymentId":"7000000001"}]}')
  expect(await restart()).toMatchObject({ anna: [{ qzPaymentId: '7000000001' }] })
  await AsyncStorage.setItem('unsettledPayments', '{"anna":7')
  expect(await restart()).toEqual({})
})
