import { choicesOf, firstFree, isTooLate, momentOf, readHours, ServiceHours } from './service';

const hoursOf = (open_time: string, closed_time: string, interval: number | string = 60) =>
  readHours({ open_time, closed_time, interval })!;
const at = (time: string) => new Date(`2024-05-15T${time}:00`);

describe('The times of a service', () => {
  it.each([
    ['08:00', '17:30', 15, '8 9 10 11 12 13 14 15 16 17', '0 15 30 45'],
    ['8:45', '10:00', '30', '8 9 10', '0 30'],
    ['10:00', '10:00', 20, '10', '0'],
    ['18:00', '02:00', 30, '18 19 20 21 22 23', '0 30'],
    ['20:00', '24:00', 60, '20 21 22 23', '0'],
    ['20:00', '00:00', 60, '20 21 22 23', '0'],
    ['00:00', '00:00', 60, Array.from({ length: 24 }, (_, hour) => hour).join(' '), '0'],
  ])('from %s to %s, every %s minutes', (opens, closes, interval, hours, minutes) => {
    const choices = choicesOf(hoursOf(opens, closes, interval));
    expect([choices.hours.join(' '), choices.minutes.join(' ')]).toEqual([hours, minutes]);
  });

  it.each([
    ['noon', '17:00'],
    ['24:00', '08:00'],
    ['08:00', '24:30'],
    ['08:00', undefined],
  ])('can not be made out from %s to %s', (open_time, closed_time) => {
    expect(readHours({ open_time, closed_time })).toBeUndefined();
  });

  it.each([
    [15, '10:00', '10:00'],
    [15, '10:07', '10:15'],
    [15, '10:46', '11:00'],
    [30, '10:31', '11:00'],
    [60, '10:01', '11:00'],
    [15, '06:05', '08:00'],
    [60, '17:05', '17:00'],
    [15, '18:10', '17:00'],
  ])('every %s minutes: at %s, the first free one is %s', (interval, now, first) => {
    expect(firstFree(hoursOf('08:00', '17:10', interval), at(now))).toBe(first);
  });

  it.each([
    ['23:59', 15, '23:45'],
    ['24:00', 15, '23:45'],
    ['02:00', 30, '23:30'],
  ])('end with the day, where it closes at %s, every %s minutes: at %s', (closes, interval, last) => {
    expect(firstFree(hoursOf('08:00', closes, interval), at('23:46'))).toBe(last);
  });

  it.each([
    ['15:00', 2, false],
    ['15:01', '2', true],
    ['17:30', 0, false],
    ['17:30', 1, true],
    ['17:00', 'soon', false],
  ])('%s is too late, %s hours before closing: %s', (time, booking_before, isLate) => {
    const hours: ServiceHours = hoursOf('08:00', '17:00');
    expect(isTooLate(time, hours, { booking_before })).toBe(isLate);
  });

  it.each([
    ['23:00', 3, false],
    ['23:01', 3, true],
  ])('until 02:00, %s is too late, %s hours before closing: %s', (time, booking_before, isLate) => {
    expect(isTooLate(time, hoursOf('18:00', '02:00'), { booking_before })).toBe(isLate);
  });

  it('name the same moment everywhere', () => {
    const moment = momentOf('10:15', '2024-05-15');
    expect(moment).toMatch(/^2024-05-15T10:15:00[+-]\d\d:\d\d$/);
    expect(new Date(moment)).toEqual(at('10:15'));
  });
});
