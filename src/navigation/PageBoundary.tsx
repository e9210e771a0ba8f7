import { Component, type ReactNode } from 'react';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { currentRouteName } from '@/core/navigation/rootNavigation';
import * as crashReports from '@/platform/crashReports';
import { createLog } from '@/platform/log';
import { PageProblem } from './PageProblem';

const log = createLog('pages');

/** A page that fails while it is drawn fails alone: it says so, and the pages around it go on. */
export class PageBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    log.error(`${currentRouteName()} failed:`, error);
    crashReports.report(error);
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return <PageProblem text={i18nFormat('base.pageFailed')} onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
