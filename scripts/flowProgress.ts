import type {FullConfig, Reporter, Suite, TestCase, TestResult} from '@playwright/test/reporter';

const FLOWS_PER_LINE = 25;

/**
 * Shows how far the browser flows of "npm test" are: a line for every few of them, since most logs keep each line, and
 * each failure at once. It writes to stderr, as stdout is kept back for the details of the failures.
 */
export default class FlowProgress implements Reporter {
  private total = 0;
  private ended = 0;

  onBegin(_: FullConfig, suite: Suite) {
    this.total = suite.allTests().length;
  }

  onTestEnd(flow: TestCase, {status}: TestResult) {
    this.ended++;
    if (!flow.ok()) console.error(`  ✗ ${flow.titlePath().filter(Boolean).join(' › ')}: ${status}`);
    if (this.ended % FLOWS_PER_LINE === 0) console.error(`  ${this.ended} of ${this.total} flows`);
  }
}
