export { OperationalSchedule } from './OperationalScheduleScreen';
export { SetHolidayDate } from './SetHolidayDateScreen';
