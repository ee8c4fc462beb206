import { type AnalyticsClient, type EventProperties, openAnalytics } from '../AnalyticsClient';
import { AnalyticsEventType } from '../AnalyticsEventType';
import { AnalyticsLabels } from '../AnalyticsLabels';
import type { FunnelPoint } from '../FunnelPoint';
import { Messages } from './Messages';

export interface EventValues {
  v10?: number;
  v11?: number;
}

const seconds = () => Math.floor(Date.now() / 1000);

/** Tells two collectors what players do: the host's counter of numeric events and the game's own analytics. */
export abstract class EventReports extends Messages {
  /** None until start-up, and when it could not be made. */
  analytics: AnalyticsClient | undefined;
  /** When the current stretch of each mode began, in seconds. */
  EnterCreateModeTime = 0;
  EnterExistModetime = 0;
  VisitingModeTime = 0;
  /** Seconds and times spent in other players' creations. */
  Visitingtime = 0;
  VisitingNum = 0;

  protected createAnalytics() {
    try {
      this.analytics = openAnalytics(this.Store);
    } catch (fault) {
      console.error('The game goes on without analytics', fault);
    }
  }

  eportAnalytics(id: AnalyticsEventType, values?: EventValues) {
    const counter = this.Getenv()?.eventCounter;
    if (values) counter?.trackEvent(String(id), { ...values });
    else counter?.trackEvent(String(id));
    if (id !== AnalyticsEventType.Id83012) return;
    const label = AnalyticsLabels.OView[(values?.v10 ?? 0) - 1];
    if (label) this.eportAnalytics_ta('ui_click', { ui_name: label });
  }

  eportAnalytics_ta(name: string, properties?: EventProperties) {
    this.track(name, this.timeMode(name) ?? properties);
  }

  protected track(name: string, properties?: EventProperties) {
    this.analytics?.track(name, properties);
  }

  /** Another point of the guides and first helps was reached. */
  ReportGuide(point: number, guide_desc: string, guide_id = point) {
    this.eportAnalytics(AnalyticsEventType.Id83004, { v10: 2, v11: point });
    this.eportAnalytics_ta('guide', { guide_id, guide_desc });
  }

  reportFunnel(point: FunnelPoint) {
    this.eportAnalytics(AnalyticsEventType.Id83022, { v10: point });
    this.eportAnalytics_ta('special', { DotId: point });
  }

  /** The ends of the two modes report how long they lasted. */
  private timeMode(name: string): EventProperties | undefined {
    switch (name) {
      case 'create_start':
        this.EnterCreateModeTime = seconds();
        this.VisitingModeTime = this.EnterCreateModeTime;
        return undefined;
      case 'create_end':
        return {
          online_time: seconds() - this.EnterCreateModeTime,
          number: this.VisitingNum,
          visiting_time: this.Visitingtime,
        };
      case 'survival_start':
        this.EnterExistModetime = seconds();
        return undefined;
      case 'survival_end':
        return { online_time: seconds() - this.EnterExistModetime };
      default:
        return undefined;
    }
  }
}
