export type PackagesRoutes = {
  Package: { package?: { id: number | string }; id?: number | string };
  PackagesScreen: object | undefined;
  SimplePackageDetails: object | undefined;
  SimplePackgeTicket: object | undefined;
  TicketsPackages: object | undefined;
  SummaryPackages: object | undefined;
};
