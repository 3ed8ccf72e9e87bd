/** What a user's friends have bought in a period, and the user's share of it. */
export interface CommissionRecord {
  period: string;
  total_revenue: number;
  total_amount: number;
  status: 'pending' | 'paid';
}

/** Five of a hundred rupiah. */
function month(period: string, total_revenue: number, status: CommissionRecord['status'] = 'paid') {
  return { period, total_revenue, total_amount: total_revenue * 0.05, status };
}

/** By the user's e-mail address. */
export const commissions: Record<string, CommissionRecord[]> = {
  'sanna@kelombari.example': [
    month('June 2026', 1_284_000, 'pending'),
    month('May 2026', 3_960_500, 'pending'),
    month('April 2026', 2_715_000),
    month('March 2026', 4_102_750),
    month('February 2026', 1_890_000),
    month('January 2026', 2_340_000),
    month('December 2025', 6_825_500),
    month('November 2025', 3_155_000),
    month('October 2025', 2_048_000),
    month('September 2025', 1_376_500),
    month('August 2025', 2_900_000),
    month('July 2025', 985_000),
    month('June 2025', 410_000),
    { period: 'Welcome gift', total_revenue: 0, total_amount: 50_000, status: 'paid' },
  ],
};
