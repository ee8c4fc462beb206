import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import type { TaskInfo } from '../tables/TaskTable';

/** A task's reward was taken. */
export function reportTask({ Id }: TaskInfo) {
  GetSDK().eportAnalytics(AnalyticsEventType.Id83015, { v10: Id });
  GetSDK().eportAnalytics_ta('task', { task_Main_line_id: Id });
}
