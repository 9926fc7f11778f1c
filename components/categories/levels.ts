/** Where the product form's slice keeps the categories of each level. */
export const LEVELS = [
  { rows: 'category', paginator: 'paginator', isLoading: 'isLoadingCategory' },
  { rows: 'categoryChild', paginator: 'childPaginator', isLoading: 'isLoadingChild' },
  { rows: 'categoryGrand', paginator: 'grandPaginator', isLoading: 'isLoadingGrand' },
] as const;
