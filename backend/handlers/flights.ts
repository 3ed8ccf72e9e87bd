/*
 * Answers airport and flight searches from two fixed lists. The airports are the same for
 * whichever country is asked, merely stamped with the code from the path, and a flight request's
 * contents aren't looked at. Both lists are declared below the routes, which works because the
 * answers read them only when called.
 */
import type { Route } from '../wire/call';

/** The travel service. It always knows the same flights. */
export const flightRoutes: Route[] = [
  {
    name: 'get_airports',
    at: 'GET /v1/opsigo/get-airports-by-country-code/:id',
    answer: ({ params }) => airports.map((airport) => ({ ...airport, CountryCode: params.id })),
  },
  {
    name: 'post_request_flight',
    at: 'POST /v1/opsigo/request-flight',
    answer: () => ({ term_posts: flights }),
  },
];

const airports = [
  { Code: 'KLB', AirportName: 'Lapangan Lentera', CityName: 'Kelombari' },
  { Code: 'AMR', AirportName: 'Bandara Amaru', CityName: 'Amaru' },
  { Code: 'SLT', AirportName: 'Pelabuhan Udara Selat', CityName: 'Tanjung Selat' },
  { Code: 'BKT', AirportName: 'Bandara Seribu Tangga di Punggung Bukit', CityName: 'Bukit Lawang Angin' },
];

/**
 * Spread into each flight, so they all share one route; both codes also stand in the airports
 * list.
 */
const between = { Origin: 'KLB', Destination: 'AMR' };
const flights = [
  {
    AirlineName: 'Burung Laut Air',
    ...between,
    DepartTime: '07:40',
    ArriveTime: '09:05',
    Duration: '1j 25m',
    TotalTransit: 0,
    Fare: 845000,
  },
  {
    AirlineName: 'Selat Express',
    ...between,
    DepartTime: '11:15',
    ArriveTime: '15:50',
    Duration: '4j 35m',
    TotalTransit: 1,
    Fare: 612500,
  },
  {
    AirlineName: 'Layang-Layang',
    ...between,
    DepartTime: '16:00',
    ArriveTime: '17:30',
    Duration: '1j 30m',
    TotalTransit: 0,
    Fare: 1190000,
  },
];
