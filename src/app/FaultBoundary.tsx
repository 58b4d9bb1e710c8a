import { Component, type ReactNode } from 'react'
import { reportError } from '#/reporting/reportError'

interface Props {
  /** Where the fault lay, for the report. */
  name: string
  fallback: (tryAgain: () => void) => ReactNode
  children: ReactNode
}

/** A fault while drawing would close the app on a phone. Here it costs only what stands inside. */
export class FaultBoundary extends Component<Props> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(fault: unknown) {
    reportError(String(fault), `${this.props.name} - drawing failed`, fault)
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return this.props.fallback(() => this.setState({ hasFailed: false }))
  }
}
