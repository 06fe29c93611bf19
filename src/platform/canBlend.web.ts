export const CAN_BLEND = true;
