/*
 * One shared element that tells the user there is no platform data.
 */
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'

export const noPlatforms = <EmptyStateView message="暂无平台数据" />
