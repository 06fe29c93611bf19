import type { Notification, NotificationType } from '@/contract/notification';
import type { NotificationPayloads } from '@/contract/notificationPayloads';

/** Whatever the service sends, a field may be missing: one poor record must not break the list. */
type Loose<Data> = Data extends object ? { [Field in keyof Data]?: Loose<Data[Field]> | null } : Data;

export type PayloadData<Type extends NotificationType> = Loose<NotificationPayloads[Type]>;

export type NotificationPayload = {
  [Type in NotificationType]: { type: Type; data: PayloadData<Type> };
}[NotificationType];

/** The same record, with `data` known by its type. That may also be one that is newer than the app. */
export const asPayload = (notification: Pick<Notification, 'type' | 'data'>) => notification as NotificationPayload;
