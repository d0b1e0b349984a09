import type {FullConfig, Reporter, Suite, TestCase, TestResult} from '@playwright/test/reporter';

const FLOWS_PER_LINE = 25;

/** Writes to stderr, because "npm test" shows stdout only if a flow fails. */
export default class FlowProgress implements Reporter {
  private total = 0;
  private ended = 0;

  onBegin(_: FullConfig, suite: Suite) {
    this.total = suite.allTests().length;
  }

  onTestEnd(flow: TestCase, {status, retry}: TestResult) {
    const name = flow.titlePath().filter(Boolean).join(' › ');
    if (!flow.ok()) console.error(`  ✗ ${name}: ${status}${retry ? ' again' : ''}`);
    else if (retry) console.error(`  ✓ ${name}: passed at the second attempt`);
    if (retry) return;
    this.ended++;
    if (this.ended % FLOWS_PER_LINE === 0) console.error(`  ${this.ended} of ${this.total} flows`);
  }
}
