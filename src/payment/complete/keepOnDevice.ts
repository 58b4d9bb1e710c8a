import { type DeviceTask, type Task } from './completion'
import { keepPayment, notePayment, settlePayment } from './unsettledPayment'

/** Carries the task out if it is one for the device. */
export function keepOnDevice(task: Task): task is DeviceTask {
  switch (task.task) {
    case 'keepPayment':
      keepPayment(task.account, task.qzPaymentId)
      return true
    case 'notePayment':
      notePayment(task.qzPaymentId, task.news)
      return true
    case 'settlePayment':
      settlePayment(task.qzPaymentId)
      return true
    default:
      return false
  }
}
